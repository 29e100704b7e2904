/*
 * Draws a line of print as a string of signs and checks how far a word's box widens over it.
 */
import {expect, test} from 'vitest';
import {widenToSpaces} from './whole-address.ts';

/** Each sign is a column: "#" is inked, "~" a little darker than the ground. */
function rowsOf(columns: string) {
  // The blank first row gives each inked column a ground to contrast with.
  const greys = [...columns.replace(/./g, ' '), ...columns].map((sign) => ({'#': 0, '~': 240})[sign] ?? 255);
  const data = Uint8ClampedArray.from(greys.flatMap((grey) => [grey, grey, grey, 255]));
  return {data, width: columns.length, height: 2};
}

// Three blank columns make a space here. The last case meets none and would grow by more than the
// word's own width, so it stays as it was.
test.each([
  ['##   ### ##  #### ##   ##', [13, 17], [5, 20]],
  ['##~~~##~~####~~~##', [9, 13], [5, 13]],
  ['##   ####', [5, 9], [5, 9]],
  ['## ####   ##', [3, 7], [0, 7]],
  ['#### ## # ### ### ###', [8, 9], [8, 9]],
])('in %j a word at %j goes on at %j', (columns, [left = 0, right = 0], [start, end]) => {
  const word = {text: 'a@example.org', line: 0, top: 0, bottom: 2, left, right};
  expect(widenToSpaces(word, rowsOf(columns))).toEqual({...word, left: start, right: end});
});
