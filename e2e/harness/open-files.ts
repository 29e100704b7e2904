import type {Page} from '@playwright/test';
import {openHarness} from '../support/harness.ts';

export const openFiles = (page: Page) =>
  openHarness<typeof import('./files.tsx')>(page, new URL('./files.tsx', import.meta.url));
