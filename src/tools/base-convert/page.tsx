import texts from '#texts/tools/base-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="base-convert" />;
export default Page;
