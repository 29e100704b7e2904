import texts from '#texts/tools/pdf-split';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="pdf-split" />;
export default Page;
