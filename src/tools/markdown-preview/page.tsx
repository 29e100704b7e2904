import texts from '#texts/tools/markdown-preview';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="markdown-preview" />;
export default Page;
