import type {Locator} from '@playwright/test';

type Options = {
  /** Where across the target, from 0 to 1. */
  across?: number;
  /** What the first tap leads to; the second one waits for it. */
  after?: () => Promise<unknown>;
};

/** Both taps meet the same point. They bear their own times, so they make a double tap however slow the machine is. */
export async function doubleTap(target: Locator, {across = 0.5, after}: Options = {}) {
  const page = target.page();
  await target.scrollIntoViewIfNeeded();
  const {x, y, width, height} = (await target.boundingBox())!;
  const point = {x: x + width * across, y: y + height / 2};
  const touch = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  for (const [step, type] of (['touchStart', 'touchEnd', 'touchStart', 'touchEnd'] as const).entries()) {
    const touchPoints = type === 'touchStart' ? [point] : [];
    await touch.send('Input.dispatchTouchEvent', {type, touchPoints, timestamp: start + 0.06 * step});
    await page.evaluate(() => new Promise(requestAnimationFrame));
    if (step === 1) await after?.();
  }
}
