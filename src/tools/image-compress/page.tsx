import texts from '#texts/tools/image-compress';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImageCompressionWorkspace} from './ImageCompressionWorkspace.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-compress">
    <ImageCompressionWorkspace />
  </ToolPageFrame>
);
export default Page;
