import texts from '#texts/tools/vok-qr';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {VokQrForm} from './VokQrForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="vok-qr">
    <VokQrForm qrOnly />
  </ToolPageFrame>
);
export default Page;
