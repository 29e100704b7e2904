import texts from '#texts/tools/qr-reader';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {QrReaderForm} from './QrReaderForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="qr-reader">
    <QrReaderForm />
  </ToolPageFrame>
);
export default Page;
