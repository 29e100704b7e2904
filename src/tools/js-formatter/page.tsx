import texts from '#texts/tools/js-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="js-formatter" />;
export default Page;
