import texts from '#texts/tools/html-escape';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {HtmlEscapeForm} from './HtmlEscapeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="html-escape">
    <HtmlEscapeForm />
  </ToolPageFrame>
);
export default Page;
