import {useMemo} from 'react';
import {useLibrary} from '../../ui/use-library.ts';
import {type CodeMode, type Formatter, runFormatter} from './formatter.ts';
import {useCodeInput} from './use-code-input.ts';

/** The state of a formatter's form. A press that comes before the library is answered when that arrives. */
export function useFormatter<Options extends {mode: CodeMode}, Library>(formatter: Formatter<Options, Library>) {
  const form = useCodeInput(formatter.defaults);
  const load = useLibrary(formatter.load);
  const {input, options, press} = form;
  const isPressed = !!press;
  const result = useMemo(
    () => (isPressed ? runFormatter(formatter, input, options, load.library) : undefined),
    [isPressed, formatter, input, options, load.library],
  );
  const isMinifying = options.mode === 'minify';
  return {
    ...form,
    /** Minifying found nothing that could safely go. */
    isUnchanged: isMinifying && !!input && result?.output === input,
    /** For `PressOutcome`. */
    outcome: {press, result, load: isMinifying ? undefined : load},
  };
}
