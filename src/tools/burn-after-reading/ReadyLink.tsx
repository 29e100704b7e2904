import {Copy, Share2} from 'lucide-react';
import roomTexts from '#texts/tools/burn-after-reading';
import {Button} from '../../ui/Button.tsx';
import {RevealedAlert} from '../../ui/RevealedAlert.tsx';
import {useKeptFocus} from '../../ui/use-kept-focus.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {edition} from './edition.ts';
import {type OneTimeSecretLink, pickupAddress} from './one-time-secret.ts';
import {useLinkActions} from './use-link-actions.ts';

const texts = roomTexts.composer;

type Props = {link: OneTimeSecretLink; onExpired: () => void; onAnother: () => void};

export function ReadyLink({link, onExpired, onAnother}: Props) {
  const {isBusy, outcome, share, copyLink, copyCode} = useLinkActions(link, onExpired);
  const panel = useKeptFocus(isBusy);
  const notice = outcome?.kind === 'notice' && outcome.text;
  const noticeLine = useRevealed<HTMLParagraphElement>(notice && outcome);
  return (
    <div ref={panel} className="vok-panel">
      <Button disabled={isBusy} onClick={share}>
        <Share2 size={18} />
        {texts.share}
      </Button>
      <div className="vok-link-copy">
        <Button variant="secondary" disabled={isBusy} onClick={copyLink}>
          <Copy size={16} />
          {texts.copyLink}
        </Button>
        <Button variant="secondary" disabled={isBusy} onClick={copyCode}>
          <Copy size={16} />
          {texts.copyCode}
        </Button>
      </div>
      {outcome?.kind === 'error' && <RevealedAlert className="error-notice vok-error" text={outcome.text} />}
      <p ref={noticeLine} className={notice ? 'success-notice' : 'sr-only'} role="status">
        {notice}
      </p>
      <p className="vok-hint">
        {texts.caution} {texts.until} <ClockTime moment={new Date(link.expiresAt)} />
      </p>
      <p className="result-card result-figure vok-link-code">
        <span className="field-label">{texts.code}</span> <code translate="no">{link.code}</code>
      </p>
      <p className="vok-hint">
        {texts.pickupSite} <strong translate="no">{pickupAddress(link.url).hostname}</strong>
      </p>
      <button type="button" className="app-text-button" disabled={isBusy} onClick={onAnother}>
        {texts.another}
      </button>
    </div>
  );
}

const ClockTime = ({moment}: {moment: Date}) => (
  <time dateTime={moment.toISOString()}>
    {moment.toLocaleTimeString(edition.clockLanguage, {hour: '2-digit', minute: '2-digit', second: '2-digit'})}
  </time>
);
