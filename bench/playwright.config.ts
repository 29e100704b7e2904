/** Figures are measured in the journeys' browser, one at a time so that they don't slow each other. */
import {defineConfig} from '@playwright/test';
import journeys from '../playwright.config.ts';

export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../test-results',
  workers: 1,
  timeout: 300_000,
  reporter: 'list',
});
