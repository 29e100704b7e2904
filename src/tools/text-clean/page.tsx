import texts from '#texts/tools/text-clean';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {TextCleanForm} from './TextCleanForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="text-clean">
    <TextCleanForm />
  </ToolPageFrame>
);
export default Page;
