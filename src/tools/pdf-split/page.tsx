import texts from '#texts/tools/pdf-split';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {PdfSplitForm} from './PdfSplitForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="pdf-split">
    <PdfSplitForm />
  </ToolPageFrame>
);
export default Page;
