import texts from '#texts/forms/code-form';
import type {Conversion} from '../text-form/text-mode.ts';

/** A run holds the page's thread; this bounds for how long. */
const MAX_CODE_LENGTH = 200_000;

export type CodeMode = 'format' | 'minify';

/** A tool that lays code out with a library, and minifies it without one. */
export type Formatter<Options extends {mode: CodeMode}, Library> = {
  defaults: Options;
  load: () => Promise<Library>;
  format: (code: string, options: Options, library: Library) => string;
  minify: (code: string, options: Options) => string;
  /** The message for a blank input. */
  blankInput: string;
  /** The message for what the library threw, where that is worth reading. */
  describeFailure?: (failure: unknown) => string;
};

/** Undefined while the library is needed and hasn't come. */
export function runFormatter<Options extends {mode: CodeMode}, Library>(
  {format, minify, blankInput, describeFailure}: Formatter<Options, Library>,
  code: string,
  options: Options,
  library: Library | undefined,
): Conversion | undefined {
  if (!code.trim()) return {output: '', error: blankInput};
  if (code.length > MAX_CODE_LENGTH) return {output: '', error: texts.tooLong};
  try {
    if (options.mode === 'minify') return {output: minify(code, options), error: ''};
    return library ? {output: format(code, options, library), error: ''} : undefined;
  } catch (failure) {
    return {output: '', error: describeFailure?.(failure) ?? texts.failed};
  }
}
