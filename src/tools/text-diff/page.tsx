import texts from '#texts/tools/text-diff';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="text-diff" />;
export default Page;
