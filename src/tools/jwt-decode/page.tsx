import texts from '#texts/tools/jwt-decode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {JwtDecodeForm} from './JwtDecodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="jwt-decode">
    <JwtDecodeForm />
  </ToolPageFrame>
);
export default Page;
