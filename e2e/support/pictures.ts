/** Pictures to give to the image tools, and a look at what comes back. The browser under test draws and reads them. */
import type {Page} from '@playwright/test';

/**
 * "map": red tells a pixel's x and green its y, both modulo 256. "noise": a gradient under grain, as hard to
 * compress as a photo taken at dusk. "clear": nothing but transparency.
 */
type Pattern = 'map' | 'noise' | 'clear';

export async function makePicture(page: Page, name: string, width: number, height: number, pattern: Pattern = 'map') {
  const mimeType = name.endsWith('.jpg') ? 'image/jpeg' : 'image/png';
  const address = await page.evaluate(
    ({width, height, pattern, mimeType}) => {
      const canvas = Object.assign(document.createElement('canvas'), {width, height});
      const pixels = new ImageData(width, height);
      let seed = 1;
      const grain = () => {
        seed = Math.imul(seed, 1664525) + 1013904223;
        return seed >>> 26;
      };
      for (let at = 0; pattern !== 'clear' && at < width * height; at++) {
        const [x, y] = [at % width, Math.floor(at / width)];
        pixels.data[at * 4] = pattern === 'map' ? x % 256 : (x * 192) / width + grain();
        pixels.data[at * 4 + 1] = pattern === 'map' ? y % 256 : (y * 192) / height + grain();
        pixels.data[at * 4 + 3] = 255;
      }
      canvas.getContext('2d')!.putImageData(pixels, 0, 0);
      return canvas.toDataURL(mimeType, 0.92);
    },
    {width, height, pattern, mimeType},
  );
  return {name, mimeType, buffer: Buffer.from(address.split(',')[1]!, 'base64')};
}

/** The size of an encoded picture, and the colours of its first and its last pixel. */
export const readPicture = (page: Page, bytes: Buffer) =>
  page.evaluate(async (base64) => {
    const bitmap = await createImageBitmap(new Blob([Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0))]));
    const {width, height} = bitmap;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(bitmap, 0, 0);
    const colourAt = (x: number, y: number) => [...context.getImageData(x, y, 1, 1).data];
    return {width, height, first: colourAt(0, 0), last: colourAt(width - 1, height - 1)};
  }, bytes.toString('base64'));
