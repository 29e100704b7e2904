/**
 * Markdown as HTML that is safe to show and to paste elsewhere: raw HTML is dropped, no image is ever loaded, and what
 * remains passes the sanitiser.
 */
import DOMPurify from 'dompurify';
import MarkdownIt from 'markdown-it';

/** A long address that is referred to many times makes far more HTML than a page can hold. */
const MAX_HTML_LENGTH = 20_000_000;

/** Each image becomes a marker that reads `imageText`. */
export function renderMarkdown(markdown: string, imageText: string) {
  const html = createRenderer(imageText).render(markdown);
  if (html.length > MAX_HTML_LENGTH) throw new RangeError('TEXT_TOO_LONG');
  return DOMPurify.sanitize(html);
}

function createRenderer(imageText: string) {
  const markdown = new MarkdownIt({html: true}); // HTML has to be recognised, or it would be shown as text
  const {rules} = markdown.renderer;
  rules.html_block = rules.html_inline = () => '';
  rules.image = () => `<span class="markdown-image-blocked">${markdown.utils.escapeHtml(imageText)}</span>`;
  // An image with a refused address would stay as text, address and all. Links lose such addresses in the sanitiser.
  markdown.validateLink = () => true;
  return markdown;
}
