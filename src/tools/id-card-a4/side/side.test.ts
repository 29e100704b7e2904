/*
 * Pins which files count as a card photo: the size must lie within the limits, and the name
 * decides only when the type is empty, as for `a.HEIC`.
 */
import {expect, test} from 'vitest';
import {isCardPhoto} from './side.ts';

test.each([
  ['a.png', 'IMAGE/PNG', 26_214_400, true],
  ['a.png', 'image/png', 26_214_401, false],
  ['a.png', 'image/png', 0, false],
  ['live', 'image/heic-sequence', 1, true],
  ['a.HEIC', '', 1, true],
  ['a.jpg', '', 1, false],
  ['a.jpg', 'image/jpg', 1, false],
  ['a.heic', 'application/octet-stream', 1, false],
])('%s of the type "%s" and %i bytes is taken: %s', (name, type, size, isTaken) => {
  expect(isCardPhoto({name, type, size})).toBe(isTaken);
});
