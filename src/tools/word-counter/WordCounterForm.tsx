import {useState} from 'react';
import texts from '#texts/tools/word-counter';
import {TextAreaField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {countTextStats} from './text-stats.ts';
import './word-counter.css';

const counts = ['chars', 'charsNoSpace', 'words', 'sentences', 'paragraphs', 'lines'] as const;

export function WordCounterForm() {
  const [text, setText] = useState('');
  const stats = countTextStats(text);
  const cards = [
    ...counts.map((name) => ({label: texts.figures[name], value: stats[name]})),
    {label: texts.figures.readingTime, value: `${stats.readingMinutes} min`},
  ];
  return (
    <div className="tool-form word-counter">
      <TextAreaField
        id="text"
        label={texts.inputLabel}
        placeholder={texts.placeholder}
        rows={8}
        value={text}
        onChange={setText}
      />
      <dl className="text-stats">
        {cards.map(({label, value}) => (
          <div key={label} className="result-card">
            <dt className="field-label">{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <LocalProcessingNote />
    </div>
  );
}
