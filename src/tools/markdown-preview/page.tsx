import texts from '#texts/tools/markdown-preview';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {MarkdownPreviewForm} from './MarkdownPreviewForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="markdown-preview">
    <MarkdownPreviewForm />
  </ToolPageFrame>
);
export default Page;
