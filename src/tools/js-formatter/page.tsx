import texts from '#texts/tools/js-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {JsFormatterForm} from './JsFormatterForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="js-formatter">
    <JsFormatterForm />
  </ToolPageFrame>
);
export default Page;
