/*
 * Checks that what buildOpticalEnvelope packs comes back from parseOpticalEnvelope, and that both
 * refuse what lies outside the limits. The cases sit on the edges, with the largest accepted value
 * in one table and the next larger in another. The builder rejects with an error, while the parser
 * answers undefined.
 */
import {expect, test} from 'vitest';
import {buildOpticalEnvelope, MAX_OPTICAL_FILE_BYTES, parseOpticalEnvelope} from './envelope.ts';

/**
 * A valid file of three bytes; each case replaces only the field it is about.
 */
const file = (change = {}) => ({name: 'a.txt', type: 'text/plain', bytes: new Uint8Array([1, 2, 3]), ...change});

test.each([
  ['a plain file', {}],
  ['a name of 240 bytes', {name: 'é'.repeat(120)}],
  ['a name with a leading blank', {name: ' a'}],
  ['a name of three dots', {name: '...'}],
  ['a type of 160 bytes', {type: 'x'.repeat(160)}],
  ['the largest file', {bytes: new Uint8Array(MAX_OPTICAL_FILE_BYTES)}],
])('an envelope gives back %s', async (_, change) => {
  const sent = file(change);
  const received = await parseOpticalEnvelope(await buildOpticalEnvelope(sent));
  // The content is left out here and compared as buffers below, since a deep comparison of 10 MiB
  // would go element by element.
  expect({...received, bytes: undefined}).toEqual({...sent, bytes: undefined});
  expect(Buffer.compare(received!.bytes, sent.bytes)).toBe(0);
});

test('a name cannot disguise its extension, and one written from right to left stays as it is', async () => {
  const arrivesAs = async (name: string) =>
    (await parseOpticalEnvelope(await buildOpticalEnvelope(file({name}))))?.name;
  // The builder sends the name unchanged; the parser puts a hyphen for each direction control.
  // Without that, U+202E would display the end of this name reversed, as if it were a PDF.
  expect(await arrivesAs('invoice\u202Efdp.apk')).toBe('invoice-fdp.apk');
  expect(await arrivesAs('\u2067a\u200F\u061C\u2069.apk')).toBe('-a---.apk');
  // The zero-width non-joiner is part of ordinary Persian spelling and sets no direction, so it
  // must survive.
  expect(await arrivesAs('نامه\u200Cها.pdf')).toBe('نامه\u200Cها.pdf');
});

test('a file without a type arrives as bytes of no known kind', async () => {
  const received = await parseOpticalEnvelope(await buildOpticalEnvelope(file({type: ''})));
  expect(received?.type).toBe('application/octet-stream');
});

// "é" takes two bytes in UTF-8, so 120 of them and an "a" make 241: the limit counts bytes, not
// characters. The blank name consists of characters that trim() removes, the byte order mark
// included.
test.each([
  ['a blank name', {name: ' \u3000\ufeff'}],
  ['a path', {name: '../a'}],
  ['the parent folder', {name: '..'}],
  ['a control character', {name: 'a\nb'}],
  ['a name of 241 bytes', {name: `${'é'.repeat(120)}a`}],
  ['a type of 161 bytes', {type: 'x'.repeat(161)}],
  ['an empty file', {bytes: new Uint8Array(0)}],
  ['a file that is too large', {bytes: new Uint8Array(MAX_OPTICAL_FILE_BYTES + 1)}],
])('no envelope is made for %s', async (_, change) => {
  await expect(buildOpticalEnvelope(file(change))).rejects.toThrow('INVALID_FILE');
});

test('a damaged envelope gives no file', async () => {
  const envelope = await buildOpticalEnvelope(file());
  // Gives a changed copy, so each case damages the intact envelope in one place. Byte 44 is the
  // first of the name: 0x2f turns "a.txt" into "/.txt".
  const changed = (index: number, value: number) => envelope.with(index, value);
  const damaged = {
    'a byte too many': new Uint8Array([...envelope, 0]),
    'cut short': envelope.subarray(0, 43),
    'another magic': changed(0, 0),
    'a name that is not UTF-8': changed(44, 0xff),
    'a name that is a path': changed(44, 0x2f),
    'a changed file': changed(envelope.length - 1, 9),
  };
  for (const [damage, bytes] of Object.entries(damaged)) {
    expect(await parseOpticalEnvelope(bytes), damage).toBeUndefined();
  }
});
