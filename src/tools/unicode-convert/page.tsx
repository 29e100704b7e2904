import texts from '#texts/tools/unicode-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {UnicodeConvertForm} from './UnicodeConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="unicode-convert">
    <UnicodeConvertForm />
  </ToolPageFrame>
);
export default Page;
