import texts from '#texts/tools/uuid-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {UuidGenForm} from './UuidGenForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="uuid-gen">
    <UuidGenForm />
  </ToolPageFrame>
);
export default Page;
