import texts from '#texts/tools/hash-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {HashGenForm} from './HashGenForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="hash-gen">
    <HashGenForm />
  </ToolPageFrame>
);
export default Page;
