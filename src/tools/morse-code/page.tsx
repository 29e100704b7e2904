import texts from '#texts/tools/morse-code';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {MorseCodeForm} from './MorseCodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="morse-code">
    <MorseCodeForm />
  </ToolPageFrame>
);
export default Page;
