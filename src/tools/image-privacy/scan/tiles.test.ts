/*
 * Checks the tiles' arithmetic: where they lie, how a finding returns to the picture's pixels, and
 * how findings from several tiles are joined. Expected values are exact, so a change to a tile
 * size, margin or threshold shows up here.
 */
import {expect, test} from 'vitest';
import type {PrivacyCandidate} from './match-recognition.ts';
import {mergeFindings, placeInPicture, planTiles} from './tiles.ts';

const found = (kind: PrivacyCandidate['kind'], left: number, top: number, right: number, bottom: number) => ({
  kind,
  left,
  top,
  right,
  bottom,
});

test.each([
  [1080, 1792, '0+1792'],
  [1024, 1793, '0+1792 (768+1025) 1536+257'],
  // Wide enough for a code that none of these holds, so at last the whole picture is looked at.
  [3000, 4000, '0+1792 (768+1632) 1536+864 (0+1200)'],
  [3600, 10_000, '0+1792 (768+1792) 1536+1792 (2304+1792) 3072+1792 (3840+1160) 4608+392 (0+1792)'],
])('%i × %i is read as %s, in brackets for codes alone', (width, height, rows) => {
  const tiles = planTiles({width, height});
  const told = tiles.map(({top, height, codesOnly}) => (codesOnly ? `(${top}+${height})` : `${top}+${height}`));
  expect(told.join(' ')).toBe(rows);
});

// The third tile starts at row 1536 at scale 0.5. A box 30 tall gets a margin of 4.8, so its top
// is (1536 + 50 - 4.8) × 2, rounded down to 3162. Heights of 10 and 100 meet the margin's limits,
// 3 and 10.
test.each([
  [found('phone', 100, 50, 300, 80), found('phone', 190, 3162, 610, 3242)],
  [found('phone', 1, 50, 1799, 60), found('phone', 0, 3166, 3600, 3198)],
  [found('qr', 100, 50, 200, 150), found('qr', 180, 3152, 420, 3392)],
])('a finding gets its margin and its place in the picture', (inTile, inPicture) => {
  const picture = {width: 3600, height: 10_000};
  expect(placeInPicture(inTile, planTiles(picture)[2]!, picture)).toEqual(inPicture);
});

test('what two tiles found is one, other kinds and mere neighbours are not', () => {
  // The neighbour shares 11 of 20 rows with the first phone box, 0.55 of its area and under the
  // 0.65 needed.
  const [email, neighbour] = [found('email', 5, 100, 100, 120), found('phone', 0, 109, 100, 129)];
  const findings = [neighbour, email, found('phone', 0, 100, 100, 120), found('phone', 2, 99, 103, 119)];
  expect(mergeFindings(findings)).toEqual([found('phone', 0, 99, 103, 120), email, neighbour]);
});
