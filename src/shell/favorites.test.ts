import {expect, test} from 'vitest';
import {parseFavoriteToolSlugs, parseStoredFavoriteToolSlugs, toggleFavoriteToolSlug} from './favorites.tsx';

test('unknown slugs stay in the stored list and are not shown', () => {
  const raw = '["qr-code", "gone", "base64", "qr-code", 7, null]';
  expect(parseStoredFavoriteToolSlugs(raw)).toEqual(['qr-code', 'gone', 'base64']);
  expect(parseFavoriteToolSlugs(raw, ['base64', 'qr-code'])).toEqual(['qr-code', 'base64']);
});

test.each([null, '', '{"0": "base64"}', 'no JSON'])('%j counts as no favourites', (raw) =>
  expect(parseStoredFavoriteToolSlugs(raw)).toEqual([]),
);

test('a favourite that is taken out and put back stands last', () => {
  const without = toggleFavoriteToolSlug(['base64', 'qr-code'], 'base64');
  expect(without).toEqual(['qr-code']);
  expect(toggleFavoriteToolSlug(without, 'base64')).toEqual(['qr-code', 'base64']);
});
