import texts from '#texts/tools/sql-format';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="sql-format" />;
export default Page;
