import {useMemo, useState} from 'react';
import {nothing, otherMode, runConversion, type TextMode} from './text-mode.ts';

/** The result is a function of input and mode alone, and follows both at once. */
export function useLiveConversion(modes: readonly TextMode[]) {
  const [input, setInput] = useState('');
  const [mode, setMode] = useState(modes[0]!);
  const result = useMemo(() => (input ? runConversion(mode, input) : nothing), [input, mode]);
  return {
    input,
    setInput,
    mode,
    selectMode: setMode,
    ...result,
    /** Turns the result into the input of the other direction. */
    swap: () => {
      setMode(otherMode(modes, mode));
      setInput(result.output);
    },
  };
}
