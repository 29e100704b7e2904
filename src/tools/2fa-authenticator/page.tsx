import texts from '#texts/tools/2fa-authenticator';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {TwoFactorAuthenticatorForm} from './TwoFactorAuthenticatorForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="2fa-authenticator">
    <TwoFactorAuthenticatorForm />
  </ToolPageFrame>
);
export default Page;
