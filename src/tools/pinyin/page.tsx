import texts from '#texts/tools/pinyin';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {PinyinForm} from './PinyinForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="pinyin">
    <PinyinForm />
  </ToolPageFrame>
);
export default Page;
