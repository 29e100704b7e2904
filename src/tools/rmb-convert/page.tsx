import texts from '#texts/tools/rmb-convert';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {RmbConvertForm} from './RmbConvertForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="rmb-convert">
    <RmbConvertForm />
  </ToolPageFrame>
);
export default Page;
