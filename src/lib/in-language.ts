/** For tests: what is imported afterwards speaks another language than the one that the tests are run in. */
import {vi} from 'vitest';

export function inLanguage(locale: string, rooms: readonly string[]) {
  vi.resetModules();
  vi.stubEnv('APP_LOCALE', locale);
  const folder = `${import.meta.dirname}/..`;
  for (const room of rooms) vi.doMock(`#texts/${room}`, () => import(`${folder}/${room}/texts/${locale}.ts`));
}
