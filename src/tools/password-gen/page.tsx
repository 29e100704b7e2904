import texts from '#texts/tools/password-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {PasswordGenForm} from './PasswordGenForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="password-gen">
    <PasswordGenForm />
  </ToolPageFrame>
);
export default Page;
