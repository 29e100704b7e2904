import texts from '#texts/tools/uuid-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="uuid-gen" />;
export default Page;
