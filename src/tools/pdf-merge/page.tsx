import texts from '#texts/tools/pdf-merge';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="pdf-merge" />;
export default Page;
