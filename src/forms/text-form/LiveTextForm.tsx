/*
 * Shows a text converter that has no run button. `useLiveConversion` supplies the input, the
 * chosen mode and the outcome; the blocks below display them and report typing, mode changes,
 * clearing and swapping back to it.
 */
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {ToolResultCard} from '../ToolResultCard.tsx';
import {ToolLiveHint, ToolModeSwitch, ToolTextInput} from './pieces.tsx';
import type {TextMode} from './text-mode.ts';
import {useLiveConversion} from './use-live-conversion.ts';

type Props = {
  /** The first one is chosen at the start. */
  modes: readonly TextMode[];
  rows: number;
  canSwap?: boolean;
};

/** A converter whose result follows the typing. */
export function LiveTextForm({modes, rows, canSwap = false}: Props) {
  // `ToolLiveHint` shows a button only for a handler it is given. Clearing is thus offered while
  // there is input, and swapping while `canSwap` is set and the output isn't empty.
  const {input, setInput, mode, selectMode, output, error, swap} = useLiveConversion(modes);
  return (
    <div className="tool-form">
      <ToolModeSwitch modes={modes} selected={mode} onSelect={selectMode} />
      <ToolTextInput
        label={mode.inputLabel}
        placeholder={mode.placeholder}
        rows={rows}
        value={input}
        onChange={setInput}
      />
      <ToolLiveHint onClear={input ? () => setInput('') : undefined} onSwap={canSwap && output ? swap : undefined} />
      <ToolErrorNotice message={error} />
      <ToolResultCard heading={mode.heading} output={output} keepsWordsWhole={mode.keepsWordsWhole} />
      <LocalProcessingNote />
    </div>
  );
}
