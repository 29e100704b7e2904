import texts from '#texts/tools/hex-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {HexEncodeForm} from './HexEncodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="hex-encode">
    <HexEncodeForm />
  </ToolPageFrame>
);
export default Page;
