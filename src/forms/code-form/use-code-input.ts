import {useState} from 'react';

/** The text and the options of a form that works at a press. Every change takes the press back, and so its result. */
export function useCodeInput<Options extends object>(defaults: Options) {
  const [input, setInput] = useState('');
  const [options, setOptions] = useState(defaults);
  /** A new one for each press. */
  const [press, setPress] = useState<symbol>();
  return {
    input,
    options,
    press,
    run: () => setPress(Symbol()),
    setInput(next: string) {
      setInput(next);
      setPress(undefined);
    },
    choose(change: Partial<Options>) {
      setOptions({...options, ...change});
      setPress(undefined);
    },
  };
}
