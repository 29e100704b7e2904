import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/hash-gen';
import {ToolLiveHint} from '../../forms/text-form/pieces.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {TextAreaField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import {computeDigests, type Digest} from './digests.ts';
import './hash-gen.css';

const digestsOrNone = (text: string) => computeDigests(text).catch(() => []);

export const HashGenForm = () => <Form key={usePageVisit().visit} />;

function Form() {
  const [text, setText] = useState('');
  const digests = usePausedWork(text || undefined, digestsOrNone) ?? [];
  return (
    <div className="tool-form">
      <TextAreaField
        id="hash-input"
        label={words.encode.inputLabel}
        placeholder={texts.placeholder}
        rows={4}
        autoCapitalize="off"
        autoComplete="off"
        autoCorrect="off"
        value={text}
        onChange={setText}
      />
      <ToolLiveHint hint={texts.hint} onClear={text ? () => setText('') : undefined} />
      <DigestCards digests={digests} />
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}

/** The live region stays while it is empty: screen readers pass over one that arrives together with its content. */
function DigestCards({digests}: {digests: Digest[]}) {
  const clipboard = useCopy();
  return (
    <section className={digests.length > 0 ? 'digest-cards' : 'sr-only'} aria-live="polite">
      {digests.map(({algorithm, hex}) => (
        <div key={algorithm} className="result-card">
          <div className="result-heading">
            <h2>{algorithm}</h2>
            <CopyButton text={hex} copyKey={hex} clipboard={clipboard} />
          </div>
          <p className="result-text">{hex}</p>
        </div>
      ))}
    </section>
  );
}
