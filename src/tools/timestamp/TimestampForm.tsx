import {useId, useState} from 'react';
import texts from '#texts/tools/timestamp';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {LiveResult} from '../../ui/LiveResult.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {dateToTimestamp, timestampToDate} from './timestamp.ts';
import {UnixClock} from './UnixClock.tsx';
import './timestamp.css';

export function TimestampForm() {
  const [error, setError] = useState('');
  return (
    <div className="tool-form">
      <UnixClock />
      <div className="side-by-side timestamp-sides">
        <ConverterSide {...texts.toDate} convert={timestampToDate} onEdit={setError} />
        <ConverterSide
          {...texts.toTimestamp}
          placeholder="2026-01-15 18:00:00"
          convert={dateToTimestamp}
          onEdit={setError}
        />
      </div>
      <ToolErrorNotice message={error} />
      <LocalProcessingNote />
    </div>
  );
}

type SideProps = {
  heading: string;
  placeholder: string;
  failure: string;
  convert: (text: string) => string[] | undefined;
  /** Gets an empty error when all is well: the two sides share one box, which tells of the latest edit only. */
  onEdit: (error: string) => void;
};

function ConverterSide({heading, placeholder, failure, convert, onEdit}: SideProps) {
  const headingId = useId();
  const [{text, lines}, setSide] = useState<{text: string; lines?: string[]}>({text: '', lines: []});
  const edit = (typed: string) => {
    const converted = typed.trim() ? convert(typed) : [];
    setSide({text: typed, lines: converted});
    onEdit(converted ? '' : failure);
  };
  const result = lines?.join('\n');
  return (
    <section className="field">
      <h3 id={headingId}>{heading}</h3>
      <CodeInput
        aria-labelledby={headingId}
        aria-invalid={!lines}
        placeholder={placeholder}
        value={text}
        onChange={edit}
      />
      <p className="field-help">{texts.hint}</p>
      <LiveResult className="result-card">{result && <pre className="result-text">{result}</pre>}</LiveResult>
    </section>
  );
}
