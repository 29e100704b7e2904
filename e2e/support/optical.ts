/** The optical transfer's screens, and its frames as codes for the camera. */
import type {Page} from '@playwright/test';
import {createOpticalQrRaster} from '../../src/files/optical/raster.ts';
import type {Code} from './filming.ts';
import {visit} from './test.ts';

export const codeOf = (frame: Uint8Array): Code =>
  Uint8Array.from(new Uint32Array(createOpticalQrRaster(frame).pixels.buffer));

export async function openRole(page: Page, role: 'send' | 'receive', locale = 'en') {
  await visit(page, `/${locale}/tools/optical-transfer/`);
  await page
    .locator('.optical-role-grid button')
    .nth(role === 'send' ? 0 : 1)
    .click();
}

/** The next codes that the playing screen shows, each once. */
export async function watchCodes(page: Page, count: number): Promise<Code[]> {
  const codes = await page.locator('.optical-qr-stage canvas').evaluate(async (canvas: HTMLCanvasElement, count) => {
    const MODULES = 161;
    const copy = new OffscreenCanvas(MODULES, MODULES).getContext('2d', {willReadFrequently: true})!;
    copy.imageSmoothingEnabled = false;
    const seen = new Set<string>();
    while (seen.size < count) {
      await new Promise(requestAnimationFrame);
      copy.drawImage(canvas, 0, 0, MODULES, MODULES);
      const pixels = new Uint32Array(copy.getImageData(0, 0, MODULES, MODULES).data.buffer);
      if (pixels[0] === 0xffffffff) seen.add(String.fromCharCode(...Uint8Array.from(pixels)));
    }
    return [...seen];
  }, count);
  return codes.map((code) => Buffer.from(code, 'latin1'));
}

/** A camera slower than the sender's 45 codes a second misses some; a quicker one sees some twice. */
export const asSeenAt = (fps: number, codes: Code[]) =>
  Array.from({length: Math.floor((codes.length * fps) / 45)}, (_, picture) => codes[Math.floor((picture * 45) / fps)]!);
