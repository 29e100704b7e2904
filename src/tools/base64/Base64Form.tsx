import words from '#texts/lib';
import texts from '#texts/tools/base64';
import {LiveTextForm} from '../../forms/text-form/LiveTextForm.tsx';
import {decodeBase64Text, encodeBase64Text} from './base64.ts';

const modes = [
  {key: 'encode', ...words.encode, convert: encodeBase64Text},
  {key: 'decode', ...words.decode, ...texts.decode, convert: decodeBase64Text},
];

export const Base64Form = () => <LiveTextForm modes={modes} rows={5} canSwap />;
