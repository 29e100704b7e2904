import texts from '#texts/tools/regex-test';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="regex-test" />;
export default Page;
