import texts from '#texts/tools/json-formatter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {JsonFormatterForm} from './JsonFormatterForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="json-formatter">
    <JsonFormatterForm />
  </ToolPageFrame>
);
export default Page;
