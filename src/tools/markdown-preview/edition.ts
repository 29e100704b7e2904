/** All that differs between the Simplified Chinese build and the other nine. */
import {buildLocale} from '../../lib/locales.ts';
import {chineseSample, englishSample} from './samples.ts';

export const edition =
  buildLocale === 'zh'
    ? {sample: chineseSample, field: {id: undefined, 'aria-label': 'Markdown'}, previewClass: 'markdown-preview'}
    : {sample: englishSample, field: {id: 'md-input', spellCheck: false}, previewClass: 'prose-preview'};
