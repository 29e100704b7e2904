import css from 'js-beautify/js/src/css/index.js';
import {BEAUTIFIER_OPTIONS} from '../../lib/beautifier/beautifier.ts';

export const beautifyCss = (sheet: string) => css(sheet, BEAUTIFIER_OPTIONS);
