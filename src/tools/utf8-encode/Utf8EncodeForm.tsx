import words from '#texts/lib';
import texts from '#texts/tools/utf8-encode';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {decodeUtf8ByteList, encodeUtf8ByteList} from './utf8-encode.ts';

const modes = [
  {key: 'encode', ...words.encode, convert: encodeUtf8ByteList},
  {key: 'decode', ...words.decode, ...texts.decode, convert: decodeUtf8ByteList},
];

export const Utf8EncodeForm = () => <ActionTextForm modes={modes} rows={5} canSwap />;
