import texts from '#texts/tools/text-clean';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="text-clean" />;
export default Page;
