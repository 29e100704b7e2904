import texts from '#texts/tools/escape-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {EscapeEncodeForm} from './EscapeEncodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="escape-encode">
    <EscapeEncodeForm />
  </ToolPageFrame>
);
export default Page;
