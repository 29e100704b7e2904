import texts from '#texts/tools/timestamp';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {TimestampForm} from './TimestampForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="timestamp">
    <TimestampForm />
  </ToolPageFrame>
);
export default Page;
