/** One direction of a converter: its texts and its function. */
export type TextMode = {
  key: string;
  /** On the mode's button. */
  label: string;
  /** Above the field. */
  inputLabel?: string;
  placeholder: string;
  /** On the button that converts, where that isn't the `label` again. */
  action?: string;
  /** Above the result. */
  heading: string;
  /** The result's lines break only at blanks. */
  keepsWordsWhole?: boolean;
  /** Shown when `convert` throws; left out where it can't. */
  failure?: string | ((thrown: unknown) => string);
  convert: (input: string) => string;
};

export type Conversion = {output: string; error: string};
export const nothing: Conversion = {output: '', error: ''};

export function runConversion({convert, failure = ''}: TextMode, input: string): Conversion {
  try {
    return {output: convert(input), error: ''};
  } catch (thrown) {
    return {output: '', error: typeof failure === 'string' ? failure : failure(thrown)};
  }
}

/** The other direction of a converter with two. */
export const otherMode = (modes: readonly TextMode[], {key}: TextMode) => modes.find((mode) => mode.key !== key)!;
