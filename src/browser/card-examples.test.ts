import {expect, test} from 'vitest';
import {tools} from '../shell/catalogue/catalogue.ts';
import {getToolCardExample, splitToolCardExample} from './card-examples.ts';
import {previewKindOf} from './ToolCardPreview.tsx';

test('every tool has an example, and others have none', () => {
  for (const {slug} of tools) expect(getToolCardExample(slug)).toBeTruthy();
  expect(() => getToolCardExample('unknown')).toThrow('Missing tool card example: unknown');
});

test.each([
  ['File → QR stream → local save', 'File', 'QR stream → local save'],
  ['550e8400…', '550e8400…', '550e8400…'],
  ['a→b ↔ c', 'a→b ↔ c', 'a→b ↔ c'],
  ['a → ', 'a', 'a'],
])('%j is %j and %j', (example, input, output) => expect(splitToolCardExample(example)).toEqual({input, output}));

test('the kinds of previews', () => {
  const count = (kind: string) => tools.filter(({slug}) => previewKindOf(slug) === kind).length;
  expect(['color', 'qr', 'security', 'file', 'image', 'code'].map(count)).toEqual([1, 3, 2, 4, 5, 12]);
  expect(previewKindOf('base64')).toBe('conversion');
});
