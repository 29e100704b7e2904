import texts from '#texts/tools/image-compress';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="image-compress" />;
export default Page;
