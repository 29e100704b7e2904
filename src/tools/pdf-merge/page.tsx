import texts from '#texts/tools/pdf-merge';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {PdfMergeForm} from './PdfMergeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="pdf-merge">
    <PdfMergeForm />
  </ToolPageFrame>
);
export default Page;
