import type {ReactNode} from 'react';
import {PressOutcome} from './PressOutcome.tsx';
import {ToolActionRow, ToolModeSwitch, ToolTextInput} from './pieces.tsx';
import type {TextMode} from './text-mode.ts';
import {useActionConversion} from './use-action-conversion.ts';

type Props = {
  /** The first one is chosen at the start. */
  modes: readonly TextMode[];
  rows: number;
  canSwap?: boolean;
  /** Converts an empty or blank input like any other instead of asking for a text. */
  acceptsBlank?: boolean;
  /** A button of the tool's own, at the end of the action row while there is a result. */
  resultButton?: (result: {mode: TextMode; input: string; output: string}) => ReactNode;
};

/** A converter that works at the press of its button. */
export function ActionTextForm({modes, rows, canSwap = false, acceptsBlank, resultButton}: Props) {
  const {input, setInput, mode, selectMode, result, run, swap} = useActionConversion(modes, {acceptsBlank});
  const output = result?.output;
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
      <ToolActionRow label={mode.action ?? mode.label} onAction={run} onSwap={canSwap && output ? swap : undefined}>
        {output && resultButton?.({mode, input, output})}
      </ToolActionRow>
      <PressOutcome press={result} result={result} heading={mode.heading} keepsWordsWhole={mode.keepsWordsWhole} />
    </div>
  );
}
