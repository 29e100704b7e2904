import texts from '#texts/tools/image-crop';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-crop" />;
export default Page;
