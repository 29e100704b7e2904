import texts from '#texts/tools/image-format';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImageFormatForm} from './ImageFormatForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-format">
    <ImageFormatForm />
  </ToolPageFrame>
);
export default Page;
