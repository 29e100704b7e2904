import texts from '#texts/tools/relatives';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {RelativesForm} from './RelativesForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="relatives">
    <RelativesForm />
  </ToolPageFrame>
);
export default Page;
