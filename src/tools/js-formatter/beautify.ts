import beautifier from 'js-beautify';
import {BEAUTIFIER_OPTIONS} from '../../lib/beautifier/beautifier.ts';

export const beautify = (code: string, language: 'js' | 'html') => beautifier[language](code, BEAUTIFIER_OPTIONS);
