import texts from '#texts/tools/image-crop';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImageCropForm} from './ImageCropForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-crop">
    <ImageCropForm />
  </ToolPageFrame>
);
export default Page;
