import texts from '#texts/tools/2fa-authenticator';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="2fa-authenticator" />;
export default Page;
