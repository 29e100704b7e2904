import texts from '#texts/tools/image-format';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-format" />;
export default Page;
