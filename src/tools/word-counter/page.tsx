import texts from '#texts/tools/word-counter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {WordCounterForm} from './WordCounterForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="word-counter">
    <WordCounterForm />
  </ToolPageFrame>
);
export default Page;
