import texts from '#texts/tools/xml-json';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="xml-json" />;
export default Page;
