import {Share2} from 'lucide-react';
import {useState} from 'react';
import texts from '#texts/shell';
import {onFirstTap} from '../ui/double-tap.ts';
import {selectedOnPress} from '../ui/selected-on-press.ts';
import {useCopy} from '../ui/use-copy.ts';
import {useOperation} from '../ui/use-operation.ts';
import {getPublicToolUrl, sharePublicTool} from './public-tools.ts';

type Props = {
  slug: string;
  /** Under a finished result the button speaks of this tool. */
  inResult?: boolean;
};

/** Passes a tool's web address on; whatever fails, the address can still be copied by hand. */
export function PublicToolShare({slug, inResult = false}: Props) {
  const clipboard = useCopy();
  const [hasFailed, setHasFailed] = useState(false);
  const {run} = useOperation();
  const url = getPublicToolUrl(slug);
  if (!url) return null;

  const share = () =>
    run(async () => {
      setHasFailed(false);
      try {
        await sharePublicTool(slug, clipboard.copy);
      } catch {
        setHasFailed(true);
      }
    });

  const isCopied = clipboard.isCopied();
  return (
    <div className="public-tool-share">
      <button type="button" data-copied={isCopied} onClick={onFirstTap(share)}>
        <Share2 size={16} />
        <span>{inResult ? texts.shareThisTool : texts.shareTool}</span>
        {isCopied && <span>{texts.toolLinkCopied}</span>}
      </button>
      {hasFailed && (
        <label className="field">
          <span className="field-label">{texts.copyToolLink}</span>
          <input className="field-input" readOnly value={url} {...selectedOnPress} />
        </label>
      )}
    </div>
  );
}
