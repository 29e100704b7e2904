import texts from '#texts/tools/url-encode';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {UrlEncodeForm} from './UrlEncodeForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="url-encode">
    <UrlEncodeForm />
  </ToolPageFrame>
);
export default Page;
