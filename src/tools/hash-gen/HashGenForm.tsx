import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/hash-gen';
import {CopyCards} from '../../forms/CopyCards.tsx';
import {ToolLiveHint} from '../../forms/text-form/pieces.tsx';
import {TextAreaField} from '../../ui/fields.tsx';
import {LiveResult} from '../../ui/LiveResult.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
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
      <LiveResult className="result-stack digest-cards">{cards.length > 0 && <CopyCards cards={cards} />}</LiveResult>
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}
