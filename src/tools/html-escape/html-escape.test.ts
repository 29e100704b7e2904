import {expect, test} from 'vitest';
import {escapeHtmlText, unescapeHtmlText} from './html-escape.ts';

test.each([
  [`<a href="x">Tom & Jerry's</a>`, '&lt;a href=&quot;x&quot;&gt;Tom &amp; Jerry&#39;s&lt;/a&gt;'],
  ['&lt; &amp;', '&amp;lt; &amp;amp;'],
  [' ä😀\n', ' ä😀\n'],
])('%j is %j and comes back', (text, html) => {
  expect(escapeHtmlText(text)).toBe(html);
  expect(unescapeHtmlText(html)).toBe(text);
});

test('other references stay', () => {
  const html = '&apos; &#x27; &#039; &nbsp; &AMP; &amp &constructor;';
  expect(unescapeHtmlText(html)).toBe(html);
});
