import texts from '#texts/tools/case-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {CaseConvertForm} from './CaseConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="case-convert">
    <CaseConvertForm />
  </ToolPageFrame>
);
export default Page;
