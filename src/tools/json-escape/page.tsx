import texts from '#texts/tools/json-escape';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {JsonEscapeForm} from './JsonEscapeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="json-escape">
    <JsonEscapeForm />
  </ToolPageFrame>
);
export default Page;
