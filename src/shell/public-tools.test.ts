import {expect, test} from 'vitest';
import {websiteBase} from '../lib/website.ts';
import {tools} from './catalogue/catalogue.ts';
import {getPublicToolUrl} from './public-tools.ts';

test.each([
  ['zh', 'https://zh.quorvane.example'],
  ['en', 'https://quorvane.example'],
  ['fr', 'https://quorvane.example/fr'],
  ['pt-PT', 'https://quorvane.example'],
])('the web service for %s is %s', (language, address) => expect(websiteBase(language)).toBe(address));

test('every tool has a web address of its own', () => {
  const addresses = tools.map(({slug}) => getPublicToolUrl(slug));
  expect(addresses).not.toContain(null);
  expect(new Set(addresses).size).toBe(tools.length);
  expect(getPublicToolUrl('optical-transfer')).toBe('https://quorvane.example/apps/quorvane/transfer');
  expect(getPublicToolUrl('base64')).toBe('https://quorvane.example/tools/base64');
  expect(getPublicToolUrl('unknown')).toBeNull();
});
