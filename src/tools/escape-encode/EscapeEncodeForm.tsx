import words from '#texts/lib';
import texts from '#texts/tools/escape-encode';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {legacyEscape, legacyUnescape} from './escape-encode.ts';

const modes = [
  {key: 'encode', ...words.encode, convert: legacyEscape},
  {key: 'decode', ...words.decode, ...texts.decode, inputLabel: words.escapedInput, convert: legacyUnescape},
];

export const EscapeEncodeForm = () => <ActionTextForm modes={modes} rows={5} canSwap />;
