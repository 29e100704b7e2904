/** Screenshots with private details in known places, drawn by the browser under test. */
import type {Page} from '@playwright/test';
import {encodeQR} from 'qr';
import type {Box} from '../../src/lib/ocr/recognition.ts';

/** `size` is a text's height or a code's side. `isPrivate` marks what a scan has to find. */
type Detail = {x: number; y: number; size: number; ink: string; paper?: string; isPrivate?: boolean} & (
  | {text: string}
  | {qr: string}
);

/**
 * Details are painted in order, later ones over earlier ones. A detail's index also finds its code
 * and its box, so the three lists must stay parallel.
 */
export type Scene = {width: number; height: number; ground: string; details: Detail[]};

/** A chat as a phone shows it. Its QR code lies across the rows that the scan's two tiles share. */
export const chat: Scene = {
  width: 1080,
  height: 2400,
  ground: '#e9edf2',
  details: [
    {x: 80, y: 90, size: 48, ink: '#1d2330', text: 'Flat on Linden Row'},
    {x: 80, y: 260, size: 44, ink: '#1d2330', paper: '#fff', text: 'Call me when you get there:'},
    {x: 80, y: 350, size: 44, ink: '#2b5cc0', paper: '#fff', text: '+1 202 555 0142', isPrivate: true},
    {x: 440, y: 520, size: 44, ink: '#fff', paper: '#3b6fd4', text: 'Where do I send the form?'},
    {x: 80, y: 700, size: 44, ink: '#2b5cc0', paper: '#fff', text: 'm.sample@example.com', isPrivate: true},
    {x: 620, y: 880, size: 44, ink: '#fff', paper: '#3b6fd4', text: '0171 2345 6789', isPrivate: true},
    {x: 80, y: 1060, size: 44, ink: '#1d2330', paper: '#fff', text: 'Your lease starts on 2026-03-01'},
    {x: 100, y: 1460, size: 400, ink: '#1d2330', paper: '#fff', qr: 'front door 4711', isPrivate: true},
    {x: 700, y: 2000, size: 250, ink: '#fff', paper: '#111', qr: 'cellar 0815', isPrivate: true},
    {x: 80, y: 2320, size: 24, ink: '#555', text: 'office@linden.example.org', isPrivate: true},
  ],
};

/** Gives the file, and the boxes around the ink of its private details. */
export async function drawScreenshot(page: Page, name: string, scene: Scene) {
  // The codes are made here in Node because `paint` runs in the page and cannot reach `encodeQR`.
  // The slices cut the border of one module off all four sides, so a box later encloses nothing
  // but the code itself. A text gets an empty list, which keeps the indexes aligned.
  const codes = scene.details.map((detail) =>
    'qr' in detail
      ? encodeQR(detail.qr, 'raw', {border: 1})
          .slice(1, -1)
          .map((row) => row.slice(1, -1))
      : [],
  );
  const {address, boxes} = await page.evaluate(paint, {scene, codes});
  return {
    file: {name, mimeType: 'image/png', buffer: Buffer.from(address.split(',')[1]!, 'base64')},
    privateBoxes: boxes.filter((_, index) => scene.details[index]!.isPrivate),
  };
}

/**
 * Playwright sends this function to the page as source text, so it may use only its argument and
 * the browser's own globals.
 */
function paint({scene: {width, height, ground, details}, codes}: {scene: Scene; codes: boolean[][][]}) {
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  const context = canvas.getContext('2d')!;
  context.fillStyle = ground;
  context.fillRect(0, 0, width, height);
  // Makes `y` the top of a text, as it is for a code.
  context.textBaseline = 'top';

  const boxes = details.map((detail, index): Box => {
    const {x, y, size, ink, paper = ground} = detail;
    const text = 'text' in detail ? detail.text : '';
    context.font = `${size}px sans-serif`;
    const measures = context.measureText(text);
    context.fillStyle = paper;
    // Needed even without paper: `fill` would otherwise paint the previous detail's card again,
    // now in the ground colour, and wipe out what stands on it.
    context.beginPath();
    // The card reaches 36 pixels beyond the content on each side, so a text of size 44 gets one
    // 116 high. A code has an empty text of width 0, and its `size` steps in.
    if (detail.paper) context.roundRect(x - 36, y - 36, (measures.width || size) + 72, size + 72, 24);
    context.fill();
    context.fillStyle = ink;
    context.fillText(text, x, y);

    const rows = codes[index]!;
    // Whole pixels keep the modules' edges sharp, but the code may come out smaller than `size`:
    // 21 rows in 250 give squares of 11 and a side of 231. The box is therefore computed from
    // `side`.
    const side = Math.floor(size / rows.length);
    for (const [row, modules] of rows.entries()) {
      for (const [column, isSet] of modules.entries()) {
        if (isSet) context.fillRect(x + column * side, y + row * side, side, side);
      }
    }
    if (!text) return {left: x, top: y, right: x + side * rows.length, bottom: y + side * rows.length};
    // The measures are distances from the point (x, y), counted outwards, so left and ascent are
    // subtracted. They follow the drawn glyphs, not the advance width or the font size.
    return {
      left: x - measures.actualBoundingBoxLeft,
      top: y - measures.actualBoundingBoxAscent,
      right: x + measures.actualBoundingBoxRight,
      bottom: y + measures.actualBoundingBoxDescent,
    };
  });
  return {address: canvas.toDataURL(), boxes};
}
