import texts from '#texts/tools/image-to-pdf';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-to-pdf" />;
export default Page;
