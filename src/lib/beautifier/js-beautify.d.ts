/** Files of the package that its published types leave out. The CSS page loads the first in place of the whole. */

declare module 'js-beautify/js/src/css/index.js' {
  export default function beautify(source: string, options: {indent_size: number}): string;
}

declare module 'js-beautify/js/src/core/output.js' {
  export class Output {
    set_indent(level: number, alignment?: number): boolean;
  }
}
