/*
 * Checks the file names and, through a fake context that only records where each copy is placed,
 * the tiling of the watermark.
 */
import {expect, test} from 'vitest';
import {editedFileName} from './render.ts';
import {drawTiledWatermark} from './watermark.ts';

test.each([
  [['IMG_1234.HEIC'], 'IMG_1234-edited.png'],
  [['archive.tar.gz'], 'archive.tar-edited.png'],
  [['.png'], 'image-edited.png'],
  [['a.png', 'b.png'], 'stitched-edited.png'],
])('%j is saved as %s', (names, expected) => {
  expect(editedFileName(names.map((name) => ({name})))).toBe(expected);
});

test('the watermark lies like bricks, in evenly spread rows', () => {
  const places: number[][] = [];
  const context = {
    ...Object.fromEntries(['save', 'restore', 'rotate', 'strokeText', 'fillText'].map((name) => [name, () => {}])),
    measureText: () => ({width: 300}),
    translate: (x: number, y: number) => places.push([Math.round(x), y]),
  };
  drawTiledWatermark(context as never, 1080, 2400, 'copy');
  const columnsAt = (row: number) => places.filter(([, y]) => y === row).map(([x]) => x);
  // The font is 1080 / 26, about 41.5 px, so the step is 300 + 1.5 × 41.5, about 362. Two steps
  // left of the centre, 540, is -185.
  expect(columnsAt(75)).toEqual([-185, 178, 540, 902]);
  expect(columnsAt(225)).toEqual([-3, 359, 721, 1083]);
  expect(places).toHaveLength(16 * 4);
});
