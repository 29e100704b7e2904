import texts from '#texts/tools/cn-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {CnConvertForm} from './CnConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="cn-convert">
    <CnConvertForm />
  </ToolPageFrame>
);
export default Page;
