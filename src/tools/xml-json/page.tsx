import texts from '#texts/tools/xml-json';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {XmlJsonForm} from './XmlJsonForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="xml-json">
    <XmlJsonForm />
  </ToolPageFrame>
);
export default Page;
