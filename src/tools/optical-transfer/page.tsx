import texts from '#texts/tools/optical-transfer';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {OpticalTransferForm} from './OpticalTransferForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="optical-transfer">
    <OpticalTransferForm />
  </ToolPageFrame>
);
export default Page;
