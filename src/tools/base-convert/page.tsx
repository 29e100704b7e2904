import texts from '#texts/tools/base-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {BaseConvertForm} from './BaseConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="base-convert">
    <BaseConvertForm />
  </ToolPageFrame>
);
export default Page;
