import texts from '#texts/tools/id-card-a4';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {IdCardA4Workspace} from './IdCardA4Workspace.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="id-card-a4">
    <IdCardA4Workspace />
  </ToolPageFrame>
);
export default Page;
