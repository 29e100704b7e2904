import texts from '#texts/tools/hex-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="hex-encode" />;
export default Page;
