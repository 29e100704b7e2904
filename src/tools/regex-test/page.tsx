import texts from '#texts/tools/regex-test';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {RegexTestForm} from './RegexTestForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="regex-test">
    <RegexTestForm />
  </ToolPageFrame>
);
export default Page;
