import words from '#texts/lib';
import texts from '#texts/tools/json-escape';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {escapeJsonText, minifyJsonText, unescapeJsonText} from './json-escape.ts';

// The action buttons bear the programmers' terms, which are the same in every language.
const modes = [
  {
    key: 'escape',
    label: words.escape,
    inputLabel: words.encode.inputLabel,
    ...texts.escape,
    action: 'Escape',
    convert: escapeJsonText,
  },
  {
    key: 'unescape',
    label: words.unescape,
    inputLabel: words.escapedInput,
    ...texts.unescape,
    action: 'Unescape',
    convert: unescapeJsonText,
  },
  {key: 'compress', ...texts.compress, action: 'Minify', convert: minifyJsonText},
].map((mode) => ({...mode, heading: words.result, failure: texts.failure}));

export const JsonEscapeForm = () => <ActionTextForm modes={modes} rows={8} />;
