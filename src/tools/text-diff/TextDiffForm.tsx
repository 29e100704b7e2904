import {useMemo} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/text-diff';
import {CutNotice, useLimitedText} from '../../forms/text-form/limited-text.tsx';
import {ToolLiveHint} from '../../forms/text-form/pieces.tsx';
import {TextAreaField} from '../../ui/fields.tsx';
import {LiveResult} from '../../ui/LiveResult.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {ScrollRegion} from '../../ui/ScrollRegion.tsx';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import {type DiffLine, diffLines} from './diff-lines.ts';
import './text-diff.css';

const MAX_LENGTH = 100_000;

export function TextDiffForm() {
  const original = useLimitedText(MAX_LENGTH);
  const changed = useLimitedText(MAX_LENGTH);
  const sides = useMemo(
    () => (original.text || changed.text ? {original: original.text, changed: changed.text} : undefined),
    [original.text, changed.text],
  );
  const {lines, error} = usePausedWork(sides, compare) ?? {};
  const clearBoth = () => {
    original.clear();
    changed.clear();
  };
  return (
    <div className="tool-form tool-form-wide text-diff">
      <div className="side-by-side">
        <Side id="original-text" {...texts.original} text={original} />
        <Side id="changed-text" {...texts.changed} text={changed} />
      </div>
      <ToolLiveHint hint={texts.hint} clearLabel={texts.clearBoth} onClear={sides && clearBoth} />
      {error && (
        <p className="diff-error" role="alert">
          {error}
        </p>
      )}
      <LiveResult className="result-card">{lines && <DiffRows lines={lines} />}</LiveResult>
      <LocalProcessingNote />
    </div>
  );
}

function compare({original, changed}: {original: string; changed: string}) {
  try {
    return {lines: diffLines(original, changed)};
  } catch {
    return {error: texts.tooManyLines};
  }
}

type SideProps = {id: string; label: string; placeholder: string; text: ReturnType<typeof useLimitedText>};

/** Prose is compared as often as code, so spell checking is left to the device. */
const Side = ({text, ...area}: SideProps) => (
  <div className="field">
    <TextAreaField rows={8} spellCheck={undefined} {...area} {...text.field} />
    <CutNotice cutAt={text.cutAt} />
  </div>
);

const prefixes = {same: '  ', add: '+ ', remove: '- '};

const DiffRows = ({lines}: {lines: DiffLine[]}) => (
  <ScrollRegion label={words.result}>
    <div className="diff-rows">
      {lines.map(({type, text}, index) => (
        <pre key={index} className={`diff-${type}`}>
          {prefixes[type] + text}
        </pre>
      ))}
    </div>
  </ScrollRegion>
);
