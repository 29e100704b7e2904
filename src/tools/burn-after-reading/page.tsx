import texts from '#texts/tools/burn-after-reading';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {OneTimeSecretWorkspace} from './OneTimeSecretWorkspace.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="burn-after-reading">
    <OneTimeSecretWorkspace />
  </ToolPageFrame>
);
export default Page;
