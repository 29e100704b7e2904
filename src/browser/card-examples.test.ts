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

test.each([
  ['color-convert', 'color'],
  ['qr-reader', 'qr'],
  ['password-gen', 'security'],
  ['pdf-split', 'file'],
  ['image-crop', 'image'],
  ['json-formatter', 'code'],
  ['base64', 'conversion'],
])('the card of %s shows its work as %s', (slug, kind) => expect(previewKindOf(slug)).toBe(kind));
