import {Share2} from 'lucide-react';
import {useState} from 'react';
import texts from '#texts/shell';
import {selectedOnPress} from '../ui/selected-on-press.ts';
import {useOperation} from '../ui/use-operation.ts';
import {getPublicToolUrl, sharePublicTool} from './public-tools.ts';

type Props = {
  slug: string;
  /** Under a finished result the button speaks of this tool. */
  inResult?: boolean;
};

/** Passes a tool's web address on; whatever fails, the address can still be copied by hand. */
export function PublicToolShare({slug, inResult = false}: Props) {
  const [status, setStatus] = useState<'idle' | 'copied' | 'manual'>('idle');
  const {run} = useOperation();
  const url = getPublicToolUrl(slug);
  if (!url) return null;

  const share = () =>
    run(async () => {
      setStatus('idle');
      try {
        if ((await sharePublicTool(slug)) === 'copied') setStatus('copied');
      } catch {
        setStatus('manual');
      }
    });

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
          <input className="field-input" readOnly value={url} {...selectedOnPress} />
        </label>
      )}
    </div>
  );
}
