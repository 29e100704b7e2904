import texts from '#texts/tools/base64';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {Base64Form} from './Base64Form.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="base64">
    <Base64Form />
  </ToolPageFrame>
);
export default Page;
