import texts from '#texts/tools/json-to-ts';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="json-to-ts" />;
export default Page;
