import texts from '#texts/tools/url-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="url-encode" />;
export default Page;
