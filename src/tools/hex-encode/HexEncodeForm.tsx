import words from '#texts/lib';
import texts from '#texts/tools/hex-encode';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {decodeHexText, encodeHexText} from './hex-encode.ts';

const modes = [
  {key: 'encode', ...words.encode, convert: encodeHexText},
  {key: 'decode', ...words.decode, ...texts.decode, convert: decodeHexText},
];

export const HexEncodeForm = () => <ActionTextForm modes={modes} rows={5} canSwap />;
