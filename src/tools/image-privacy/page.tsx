import texts from '#texts/tools/image-privacy';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ImagePrivacyWorkspace} from './ImagePrivacyWorkspace.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="image-privacy">
    <ImagePrivacyWorkspace />
  </ToolPageFrame>
);
export default Page;
