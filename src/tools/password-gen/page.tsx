import texts from '#texts/tools/password-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="password-gen" />;
export default Page;
