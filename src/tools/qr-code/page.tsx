import texts from '#texts/tools/qr-code';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {StandardQrModeWorkspace} from './StandardQrModeWorkspace.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="qr-code">
    <StandardQrModeWorkspace />
  </ToolPageFrame>
);
export default Page;
