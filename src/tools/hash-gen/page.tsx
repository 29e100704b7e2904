import texts from '#texts/tools/hash-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="hash-gen" />;
export default Page;
