import {html, js} from 'js-beautify/js/src/index.js';
import {BEAUTIFIER_OPTIONS} from '../../lib/beautifier/beautifier.ts';
import {beautifyCss} from '../../lib/beautifier/beautify-css.ts';
import './line-breaks.ts';
import './literal-reader.ts';
import './tag-reader.ts';

/** A brace is not drawn up to the line before it: that line break may be all that ends a statement. */
const OPTIONS = {...BEAUTIFIER_OPTIONS, brace_style: 'none'} as const;

/** Throws CODE_TOO_DEEP or UNCLOSED_LITERAL. */
export const beautify = (code: string, language: 'js' | 'html') =>
  language === 'js' ? js(code, OPTIONS) : beautifyPage(code);

/**
 * Old pages hide a script or a style from older browsers by a first line such as `<!--//--><![CDATA[//><!--`. To the
 * beautifier it ends a comment, and with it the script. A noncharacter stands in, which Unicode keeps out of texts.
 */
const GUARD = /(<script\b[^>]*>\s*)(<!--.*-->.*)|(<style\b[^>]*>\s*)(<!--\/\*.*-->.*?\*\/)/gi;

function beautifyPage(page: string) {
  const guards: string[] = [];
  const unguarded = page.replace(GUARD, (_, script?: string, line?: string, style?: string, comment?: string) => {
    guards.push(line ?? comment!);
    return script ? `${script}//\uFDD1` : `${style}/*\uFDD1*/`;
  });
  return html(unguarded, OPTIONS, js, beautifyCss).replace(/\/\/\uFDD1|\/\*\uFDD1\*\//g, () => guards.shift()!);
}
