import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/hash-gen';
import {CopyCards} from '../../forms/CopyCards.tsx';
import {ToolLiveHint} from '../../forms/text-form/pieces.tsx';
import {TextAreaField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useAnnouncement} from '../../ui/use-announcement.ts';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import {computeDigests} from './digests.ts';
import './hash-gen.css';

const digestsOrNone = (text: string) => computeDigests(text).catch(() => []);

export const HashGenForm = () => <Form key={usePageVisit().visit} />;

function Form() {
  const [text, setText] = useState('');
  const digests = usePausedWork(text || undefined, digestsOrNone) ?? [];
  const cards = digests.map(({algorithm, hex}) => ({copyKey: hex, heading: algorithm, text: hex}));
  useAnnouncement(cards.length > 0 ? words.resultReady : ''); // sums aren't for the ear
  return (
    <div className="tool-form">
      <TextAreaField
        id="hash-input"
        label={words.encode.inputLabel}
        placeholder={texts.placeholder}
        rows={4}
        autoCapitalize="off"
        autoCorrect="off"
        value={text}
        onChange={setText}
      />
      <ToolLiveHint hint={texts.hint} onClear={text ? () => setText('') : undefined} />
      {cards.length > 0 && (
        <div className="result-stack digest-cards">
          <CopyCards cards={cards} />
        </div>
      )}
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}
