import texts from '#texts/tools/sql-format';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {SqlFormatForm} from './SqlFormatForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="sql-format">
    <SqlFormatForm />
  </ToolPageFrame>
);
export default Page;
