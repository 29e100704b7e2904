import texts from '#texts/tools/color-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {ColorConvertForm} from './ColorConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="color-convert">
    <ColorConvertForm />
  </ToolPageFrame>
);
export default Page;
