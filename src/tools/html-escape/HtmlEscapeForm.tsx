import words from '#texts/lib';
import texts from '#texts/tools/html-escape';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {escapeHtmlText, unescapeHtmlText} from './html-escape.ts';

const modes = [
  {key: 'escape', label: words.escape, ...texts.escape, heading: words.result, convert: escapeHtmlText},
  {key: 'unescape', label: words.unescape, ...texts.unescape, heading: words.result, convert: unescapeHtmlText},
];

export const HtmlEscapeForm = () => <ActionTextForm modes={modes} rows={5} acceptsBlank />;
