import texts from '#texts/tools/pinyin';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="pinyin" />;
export default Page;
