import texts from '#texts/tools/burn-after-reading';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="burn-after-reading" />;
export default Page;
