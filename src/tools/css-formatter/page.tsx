import texts from '#texts/tools/css-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {CssFormatterForm} from './CssFormatterForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="css-formatter">
    <CssFormatterForm />
  </ToolPageFrame>
);
export default Page;
