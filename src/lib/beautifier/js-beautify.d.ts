/** Files of the package that its published types leave out. The CSS page loads the first in place of the whole. */

declare module 'js-beautify/js/src/css/index.js' {
  export default function beautify(source: string, options: {indent_size: number}): string;
}

declare module 'js-beautify/js/src/core/inputscanner.js' {
  export class InputScanner {
    __match(pattern: RegExp, index: number): RegExpExecArray | null;
  }
}

declare module 'js-beautify/js/src/core/output.js' {
  export class Output {
    set_indent(level: number, alignment?: number): boolean;
  }
}

declare module 'js-beautify/js/src/javascript/tokenizer.js' {
  export const TOKEN: Record<
    'STRING' | 'DOT' | 'COMMA' | 'OPERATOR' | 'EQUALS' | 'START_EXPR' | 'START_BLOCK' | 'END_BLOCK' | 'EOF',
    string
  >;
  export type Token = {type: string; text: string; newlines?: number; previous?: Token | null};

  export class Tokenizer {
    _input: {
      __input: string;
      __position: number;
      next(): string | null;
      test(pattern: RegExp): boolean;
      match(pattern: RegExp): RegExpExecArray | null;
      readUntil(pattern: RegExp): string;
    };
    _create_token(type: string, text: string): Token;
    _get_next_token(previous: Token): Token;
    _is_comment(token: Token): boolean;
    _allow_regexp_or_xml(previous: Token): boolean;
    _read_string(first: string): Token | null;
    _read_xml(first: string, previous: Token): Token | null;
  }
}

declare module 'js-beautify/js/src/javascript/beautifier.js' {
  import type {Token} from 'js-beautify/js/src/javascript/tokenizer.js';

  export class Beautifier {
    _flags: {last_token: Token};
    print_newline(isForced: boolean, keepsStatement: boolean): void;
    print_token(token: Token): void;
  }
}

declare module 'js-beautify/js/src/html/tokenizer.js' {
  export const TOKEN: Record<'ATTRIBUTE' | 'TEXT', string>;
  export type Token = {type: string; text: string};

  export class Tokenizer {
    _input: {
      __input: string;
      __position: number;
      next(): string | null;
      peek(): string | null;
      test(pattern: RegExp): boolean;
      match(pattern: RegExp): RegExpExecArray | null;
    };
    _create_token(type: string, text: string): Token;
    _read_attribute(first: string, previous: Token, opened: Token | null): Token | null;
    _read_open(first: string, opened: Token | null): Token | null;
  }
}

declare module 'js-beautify/js/src/index.js' {
  type Beautify = (source: string, options: {indent_size: number; brace_style?: 'none'}) => string;
  export const js: Beautify;
  /** Scripts and styles in the page are handed to the last two. */
  export function html(source: string, options: {indent_size: number}, js: Beautify, css: Beautify): string;
}
