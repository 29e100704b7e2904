import texts from '#texts/tools/text-diff';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {TextDiffForm} from './TextDiffForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="text-diff">
    <TextDiffForm />
  </ToolPageFrame>
);
export default Page;
