import texts from '#texts/tools/base64';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="base64" />;
export default Page;
