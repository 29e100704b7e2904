import texts from '#texts/tools/relatives';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="relatives" />;
export default Page;
