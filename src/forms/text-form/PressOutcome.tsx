import words from '#texts/lib';
import {LibraryStatus} from '../../ui/LibraryStatus.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import type {LibraryLoad} from '../../ui/use-library.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {ToolResultCard} from '../ToolResultCard.tsx';
import {type Conversion, nothing} from './text-mode.ts';
import './press-outcome.css';

type Props = {
  /** Another one for each press; undefined again as soon as something is changed. */
  press: symbol | Conversion | undefined;
  result: Conversion | undefined;
  /** Of the library that a press would need. */
  load?: LibraryLoad<unknown>;
  heading?: string;
  keepsWordsWhole?: boolean;
  /** A line above the result. */
  remark?: string | false;
  /** Messages come from a parser: they quote code, and can be pages long. */
  hasParserErrors?: boolean;
  isNoteFirst?: boolean;
};

/** Everything under the button that runs a tool. */
export function PressOutcome({
  press,
  result,
  load,
  heading = words.result,
  keepsWordsWhole,
  remark,
  hasParserErrors,
  isNoteFirst,
}: Props) {
  const start = useRevealed(result ? press : press && load);
  const {output, error} = result ?? nothing;
  return (
    <div className="press-outcome" data-parser-errors={hasParserErrors}>
      <span ref={start} className="press-outcome-start" />
      {isNoteFirst && <LocalProcessingNote />}
      {load && <LibraryStatus load={load} isAwaited={!!press && !result} />}
      <ToolErrorNotice message={error} />
      <StatusLine>{remark}</StatusLine>
      <ToolResultCard heading={heading} output={output} keepsWordsWhole={keepsWordsWhole} />
      {!isNoteFirst && <LocalProcessingNote />}
    </div>
  );
}
