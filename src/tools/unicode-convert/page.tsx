import texts from '#texts/tools/unicode-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="unicode-convert" />;
export default Page;
