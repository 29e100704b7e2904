/** All that differs between the converter of the Simplified Chinese build and that of the other nine. */
import {buildLocale} from '../../lib/locales.ts';
import {looseFormatLabel, sourceFormatLabel} from './source-format.ts';

export const edition =
  buildLocale === 'zh'
    ? ({panels: 'separate', formatLabel: looseFormatLabel} as const)
    : ({panels: 'joint', formatLabel: sourceFormatLabel} as const);
