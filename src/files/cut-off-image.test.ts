/*
 * Cuts tiny hand-made pictures at every length from 12 bytes on, the least by which a WebP is
 * recognised.
 */
import {expect, test} from 'vitest';
import {isCutOffImage} from './cut-off-image.ts';

const bytes = (text: string) => Uint8Array.from(text, (sign) => sign.charCodeAt(0));

/**
 * The length 10 covers itself and the eight bytes of a small JPEG, whose end marker must not count
 * as the picture's.
 */
const thumbnail = '\xff\xe1\x00\x0a\xff\xd8\xff\xda\x00\x02\xff\xd9';
const jpeg = `\xff\xd8${thumbnail}\xff\xff\xda\x00\x02scan\xff\x00scan\xff\xd9`;
/**
 * "IEND" within the data is no chunk type.
 */
const png = '\x89PNG\r\n\x1a\n\x00\x00\x00\x08IDATIENDIENDsum.\x00\x00\x00\x00IEND';
const webp = 'RIFF\x0c\x00\x00\x00WEBPVP8 data';

test.each([
  ['JPEG', jpeg],
  ['PNG', png],
  ['WebP', webp],
])('a %s is cut off wherever it ends early, and whole whatever follows it', (_, file) => {
  for (let end = 12; end < file.length; end++) expect(isCutOffImage(bytes(file.slice(0, end))), `${end}`).toBe(true);
  expect(isCutOffImage(bytes(file))).toBe(false);
  expect(isCutOffImage(bytes(`${file}ftypmp42`))).toBe(false);
});

test.each(['', '<svg', 'GIF89a', 'RIFF\xff\x00\x00\x00WAVE'])('%j is left to the decoder', (file) =>
  expect(isCutOffImage(bytes(file))).toBe(false),
);
