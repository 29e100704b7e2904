import texts from '#texts/tools/rmb-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="rmb-convert" />;
export default Page;
