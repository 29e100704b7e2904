import texts from '#texts/tools/image-resize';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-resize" />;
export default Page;
