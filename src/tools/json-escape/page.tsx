import texts from '#texts/tools/json-escape';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="json-escape" />;
export default Page;
