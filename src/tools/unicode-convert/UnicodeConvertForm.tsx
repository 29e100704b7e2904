import words from '#texts/lib';
import texts from '#texts/tools/unicode-convert';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {decodeUnicodeEscapes, encodeUnicodeEscapes} from './unicode-convert.ts';

const modes = [
  {key: 'encode', ...words.encode, convert: encodeUnicodeEscapes},
  {key: 'decode', ...words.decode, ...texts.decode, convert: decodeUnicodeEscapes},
];

export const UnicodeConvertForm = () => <ActionTextForm modes={modes} rows={5} canSwap />;
