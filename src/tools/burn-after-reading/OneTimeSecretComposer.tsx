/**
 * Turns a note into a one-time link. The note lives in the form alone and the link in `result` alone, so a change of
 * view, like leaving the page, forgets them and drops whatever was still running.
 */
import {ArrowLeft} from 'lucide-react';
import {useCallback, useEffect, useId, useRef, useState} from 'react';
import roomTexts from '#texts/tools/burn-after-reading';
import {Button} from '../../ui/Button.tsx';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {NoteForm} from './NoteForm.tsx';
import {hasExpired, type OneTimeSecretLink} from './one-time-secret.ts';
import {ReadyLink} from './ReadyLink.tsx';
import '../../forms/message-screens.css';
import './burn-after-reading.css';

const texts = roomTexts.composer;

type Props = {
  /** Adds a Back button, at which the caller is to remove the composer. */
  onClose?: () => void;
};

export const OneTimeSecretComposer = (props: Props) => <Composer key={usePageVisit().visit} {...props} />;

function Composer({onClose}: Props) {
  const [result, setResult] = useState<OneTimeSecretLink | 'expired'>();
  const expire = useCallback(() => setResult('expired'), []);
  const startOver = () => setResult(undefined);
  const title = result === 'expired' ? texts.expired : result ? texts.ready : texts.title;

  const headingId = useId();
  const heading = useRef<HTMLHeadingElement>(null);
  // A new title is a new view, which is read from its top.
  useEffect(() => {
    heading.current?.focus({preventScroll: true});
    heading.current?.closest('section')?.scrollIntoView({block: 'start'});
  }, [title]);

  return (
    <section className="vok-workspace vok-link-workspace vok-journey" aria-labelledby={headingId}>
      <header className="vok-link-header">
        <h2 ref={heading} id={headingId} tabIndex={-1}>
          {title}
        </h2>
        {onClose && (
          <Button variant="secondary" small onClick={onClose}>
            <ArrowLeft size={16} />
            {texts.back}
          </Button>
        )}
      </header>
      {!result && <NoteForm onCreated={(link) => setResult(hasExpired(link) ? 'expired' : link)} />}
      {typeof result === 'object' && <ReadyLink link={result} onExpired={expire} onAnother={startOver} />}
      {result === 'expired' && (
        <div className="vok-panel">
          <p className="vok-hint">{texts.expiredHint}</p>
          <Button onClick={startOver}>{texts.another}</Button>
        </div>
      )}
    </section>
  );
}
