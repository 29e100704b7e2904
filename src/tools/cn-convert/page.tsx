import texts from '#texts/tools/cn-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="cn-convert" />;
export default Page;
