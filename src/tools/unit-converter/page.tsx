import texts from '#texts/tools/unit-converter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="unit-converter" />;
export default Page;
