import texts from '#texts/tools/escape-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="escape-encode" />;
export default Page;
