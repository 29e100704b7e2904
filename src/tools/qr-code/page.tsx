import texts from '#texts/tools/qr-code';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="qr-code" />;
export default Page;
