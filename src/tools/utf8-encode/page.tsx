import texts from '#texts/tools/utf8-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {Utf8EncodeForm} from './Utf8EncodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="utf8-encode">
    <Utf8EncodeForm />
  </ToolPageFrame>
);
export default Page;
