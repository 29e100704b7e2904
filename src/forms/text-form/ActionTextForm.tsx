import {LocalProcessingNote, ToolErrorNotice} from '../notices.tsx';
import {ToolResultCard} from '../ToolResultCard.tsx';
import {ToolActionRow, ToolModeSwitch, ToolTextInput} from './pieces.tsx';
import type {TextMode} from './text-mode.ts';
import {useActionConversion} from './use-action-conversion.ts';

type Props = {
  /** The first one is chosen at the start. */
  modes: readonly (TextMode & {action: string})[];
  rows: number;
  canSwap?: boolean;
};

/** A converter that works at the press of its button, which each mode names in `action`. */
export function ActionTextForm({modes, rows, canSwap = false}: Props) {
  const {input, setInput, mode, selectMode, output, error, run, swap} = useActionConversion(modes);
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
      <ToolActionRow label={mode.action} onAction={run} onSwap={canSwap && output ? swap : undefined} />
      <ToolErrorNotice message={error} />
      <ToolResultCard heading={mode.heading} output={output} />
      <LocalProcessingNote />
    </div>
  );
}
