import words from '#texts/lib';
import texts from '#texts/tools/url-encode';
import {LiveTextForm} from '../../forms/text-form/LiveTextForm.tsx';
import {decodeUrlText, encodeUrlText} from './url-encode.ts';

const modes = [
  {key: 'encode', label: words.encode.label, ...texts.encode, convert: encodeUrlText},
  {key: 'decode', label: words.decode.label, ...texts.decode, convert: decodeUrlText},
].map((mode) => ({...mode, heading: words.result, failure: texts.failure}));

export const UrlEncodeForm = () => <LiveTextForm modes={modes} rows={4} />;
