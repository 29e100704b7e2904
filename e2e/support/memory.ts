import type {Page} from '@playwright/test';

/** What the page's scripts hold on to, texts and byte arrays alike, once the garbage is gone. Blobs lie elsewhere. */
export async function heldBytes(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const {usedSize, backingStorageSize} = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize + backingStorageSize;
}
