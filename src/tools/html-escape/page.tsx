import texts from '#texts/tools/html-escape';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="html-escape" />;
export default Page;
