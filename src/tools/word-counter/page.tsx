import texts from '#texts/tools/word-counter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="word-counter" />;
export default Page;
