import texts from '#texts/tools/case-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="case-convert" />;
export default Page;
