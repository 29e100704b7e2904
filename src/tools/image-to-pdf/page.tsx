import texts from '#texts/tools/image-to-pdf';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImageToPdfForm} from './ImageToPdfForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-to-pdf">
    <ImageToPdfForm />
  </ToolPageFrame>
);
export default Page;
