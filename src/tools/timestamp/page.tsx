import texts from '#texts/tools/timestamp';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="timestamp" />;
export default Page;
