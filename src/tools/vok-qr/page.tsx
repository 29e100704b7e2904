import texts from '#texts/tools/vok-qr';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="vok-qr" />;
export default Page;
