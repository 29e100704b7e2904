import texts from '#texts/tools/optical-transfer';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="optical-transfer" />;
export default Page;
