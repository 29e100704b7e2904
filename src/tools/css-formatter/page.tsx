import texts from '#texts/tools/css-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="css-formatter" />;
export default Page;
