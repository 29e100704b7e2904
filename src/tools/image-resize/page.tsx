import texts from '#texts/tools/image-resize';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImageResizeForm} from './ImageResizeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-resize">
    <ImageResizeForm />
  </ToolPageFrame>
);
export default Page;
