import {Share2} from 'lucide-react';
import {useRef, useState} from 'react';
import texts from '#texts/shell';
import {getPublicToolUrl, sharePublicTool} from './public-tools.ts';

type Props = {
  slug: string;
  /** Under a finished result the button speaks of this tool. */
  inResult?: boolean;
};

/** Passes a tool's web address on; whatever fails, the address can still be copied by hand. */
export function PublicToolShare({slug, inResult = false}: Props) {
  const [status, setStatus] = useState<'idle' | 'copied' | 'manual'>('idle');
  const isSharing = useRef(false);
  const url = getPublicToolUrl(slug);
  if (!url) return null;

  const share = async () => {
    if (isSharing.current) return;
    isSharing.current = true;
    setStatus('idle');
    try {
      if ((await sharePublicTool(slug)) === 'copied') setStatus('copied');
    } catch {
      setStatus('manual');
    } finally {
      isSharing.current = false;
    }
  };

  return (
    <div className="public-tool-share">
      <button type="button" onClick={share}>
        <Share2 size={16} />
        {inResult ? texts.shareThisTool : texts.shareTool}
      </button>
      <span role="status">{status === 'copied' && texts.toolLinkCopied}</span>
      {status === 'manual' && (
        <label className="field">
          <span className="field-label">{texts.copyToolLink}</span>
          <input className="field-input" readOnly value={url} onFocus={(event) => event.target.select()} />
        </label>
      )}
    </div>
  );
}
