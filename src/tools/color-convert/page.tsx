import texts from '#texts/tools/color-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="color-convert" />;
export default Page;
