import texts from '#texts/tools/json-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="json-formatter" />;
export default Page;
