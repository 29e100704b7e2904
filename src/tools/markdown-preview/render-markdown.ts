/**
 * Markdown as HTML that is safe to show and to paste elsewhere: raw HTML is dropped, no image is ever loaded, and what
 * remains passes the sanitiser.
 */
import DOMPurify from 'dompurify';
import MarkdownIt from 'markdown-it';

/** A long address that is referred to many times makes far more HTML than a page can hold. */
const MAX_HTML_LENGTH = 20_000_000;

/** At this depth of lists and quotes the renderer stops reading, and drops the rest of the text without a word. */
const MAX_NESTING = 100;

/** Each image becomes a marker that reads `imageText`. Throws MARKDOWN_TOO_DEEP or TEXT_TOO_LONG. */
export function renderMarkdown(markdown: string, imageText: string) {
  const html = createRenderer(imageText).render(markdown);
  if (html.length > MAX_HTML_LENGTH) throw new RangeError('TEXT_TOO_LONG');
  return DOMPurify.sanitize(html);
}

function createRenderer(imageText: string) {
  // HTML has to be recognised, or it would be shown as text.
  const markdown = new MarkdownIt({html: true, maxNesting: MAX_NESTING});
  markdown.core.ruler.after('block', 'refuse_too_deep', ({tokens}) => {
    if (tokens.some(({level, nesting}) => level + nesting >= MAX_NESTING)) throw new RangeError('MARKDOWN_TOO_DEEP');
  });
  const {rules} = markdown.renderer;
  rules.html_block = rules.html_inline = () => '';
  rules.image = () => `<span class="markdown-image-blocked">${markdown.utils.escapeHtml(imageText)}</span>`;
  // An image with a refused address would stay as text, address and all. Links lose such addresses in the sanitiser.
  markdown.validateLink = () => true;
  return markdown;
}
