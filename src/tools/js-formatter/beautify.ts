import {html, js} from 'js-beautify/js/src/index.js';
import {BEAUTIFIER_OPTIONS} from '../../lib/beautifier/beautifier.ts';
import {beautifyCss} from '../../lib/beautifier/beautify-css.ts';
import './literal-reader.ts';

/** A brace is not drawn up to the line before it: that line break may be all that ends a statement. */
const OPTIONS = {...BEAUTIFIER_OPTIONS, brace_style: 'none'} as const;

/** Throws CODE_TOO_DEEP or UNCLOSED_LITERAL. */
export const beautify = (code: string, language: 'js' | 'html') =>
  language === 'js' ? js(code, OPTIONS) : html(code, OPTIONS, js, beautifyCss);
