import {useState} from 'react';
import texts from '#texts/lib';
import {type Conversion, otherMode, runConversion, type TextMode} from './text-mode.ts';

/** A button runs the conversion; every change of input or mode takes the last result away. */
export function useActionConversion(modes: readonly TextMode[], {acceptsBlank = false} = {}) {
  const [input, setInput] = useState('');
  const [mode, setMode] = useState(modes[0]!);
  const [result, setResult] = useState<Conversion>();
  const start = (nextInput: string, nextMode: TextMode) => {
    setInput(nextInput);
    setMode(nextMode);
    setResult(undefined);
  };
  return {
    input,
    setInput: (next: string) => start(next, mode),
    mode,
    selectMode: (next: TextMode) => start(input, next),
    result,
    run: () =>
      setResult(acceptsBlank || input.trim() ? runConversion(mode, input) : {output: '', error: texts.blankInput}),
    /** Turns the result into the input of the other direction, to be converted at the next press. */
    swap: () => start(result?.output ?? '', otherMode(modes, mode)),
  };
}
