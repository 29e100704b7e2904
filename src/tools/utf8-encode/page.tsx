import texts from '#texts/tools/utf8-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="utf8-encode" />;
export default Page;
