import texts from '#texts/tools/unit-converter';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {UnitConverterForm} from './screen/UnitConverterForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="unit-converter">
    <UnitConverterForm />
  </ToolPageFrame>
);
export default Page;
