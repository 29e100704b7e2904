/*
 * Runs `isDamagedImage` on tiny hand-made pictures that are cut short, followed by other bytes or
 * changed in one byte.
 */
import {expect, test} from 'vitest';
import {isDamagedImage} from './damaged-image.ts';

const isDamaged = (text: string) => isDamagedImage(Uint8Array.from(text, (sign) => sign.charCodeAt(0)));

const thumbnail = '\xff\xe1\x00\x0a\xff\xd8\xff\xda\x00\x02\xff\xd9';
const jpeg = `\xff\xd8${thumbnail}\xff\xff\xda\x00\x02scan\xff\x00scan\xff\xd9`;
/**
 * One byte of data, then the four bytes "sum." in place of a checksum.
 */
const comment = '\x00\x00\x00\x01tEXt.sum.';
/**
 * Ends right after the type of its last chunk, without that chunk's checksum, and still counts as
 * whole.
 */
const png = `\x89PNG\r\n\x1a\n${comment}\x00\x00\x00\x08IDATIENDIEND\xd9\x8e\xf4\x94\x00\x00\x00\x00IEND`;
const webp = 'RIFF\x0c\x00\x00\x00WEBPVP8 data';

test.each([
  ['JPEG', jpeg],
  ['PNG', png],
  ['WebP', webp],
])('a %s is damaged wherever it ends early, and whole whatever follows it', async (_, file) => {
  for (let end = 12; end < file.length; end++) expect(await isDamaged(file.slice(0, end)), `${end}`).toBe(true);
  expect(await isDamaged(file)).toBe(false);
  expect(await isDamaged(`${file}ftypmp42`)).toBe(false);
});

test('a PNG is damaged by one wrong byte in its picture, but not by one in a comment', async () => {
  // The length stays the same, so the chunks still line up and only the checksum can tell.
  expect(await isDamaged(png.replace('IENDIEND', 'IENDiEND'))).toBe(true);
  expect(await isDamaged(png.replace('sum.', 'sum!'))).toBe(false);
});

test.each(['', '<svg', 'GIF89a', 'RIFF\xff\x00\x00\x00WAVE'])('%j is left to the decoder', async (file) =>
  expect(await isDamaged(file)).toBe(false),
);
