import texts from '#texts/tools/jwt-decode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="jwt-decode" />;
export default Page;
