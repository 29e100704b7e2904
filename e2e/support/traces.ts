import type {Page} from '@playwright/test';

/** Gives the function that reads, as one text, all places where a secret could stay behind or get out. */
export function collectTraces(page: Page) {
  const told: string[] = [];
  page.on('console', (message) => told.push(message.text()));
  page.on('request', (request) => told.push(request.url(), request.postData() ?? ''));
  return async () => {
    const stored = await page.context().storageState({indexedDB: true});
    const visited = await page.evaluate(() => [location.href, document.title, history.state, {...sessionStorage}]);
    return JSON.stringify([told, stored, visited]);
  };
}
