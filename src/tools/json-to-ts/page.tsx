import texts from '#texts/tools/json-to-ts';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {JsonToTsForm} from './JsonToTsForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="json-to-ts">
    <JsonToTsForm />
  </ToolPageFrame>
);
export default Page;
