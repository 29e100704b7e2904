import texts from '#texts/tools/qr-reader';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="qr-reader" />;
export default Page;
