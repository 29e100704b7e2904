import texts from '#texts/tools/morse-code';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="morse-code" />;
export default Page;
