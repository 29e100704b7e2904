import texts from '#texts/tools/id-card-a4';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="id-card-a4" />;
export default Page;
