import {expect, test} from 'vitest';
import {webLinkOf} from './web-link.ts';

test.each([
  ['HTTPS://Example.COM/Path?q=1', 'https://example.com/Path?q=1'],
  ['http://example.com', 'http://example.com/'],
  ['javascript:alert(1)//https://example.com', undefined],
  ['data:text/html,<p>', undefined],
  ['mailto:a@example.com', undefined],
  ['//example.com', undefined],
  ['see https://example.com', undefined],
])('%s is linked to %s', (text, link) => {
  expect(webLinkOf(text)).toBe(link);
});
