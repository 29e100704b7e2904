import texts from '#texts/tools/image-privacy';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-privacy" />;
export default Page;
