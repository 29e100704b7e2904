import {availableParallelism} from 'node:os';
import {defineConfig} from '@playwright/test';
import {findBrowser} from './scripts/browser.ts';

const port = Number(process.env.PORT ?? 4174);

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  // Each worker's browser is several processes; with a worker on every core they would starve each other.
  workers: Math.max(1, Math.floor(availableParallelism() * 0.75)),
  globalSetup: `${import.meta.dirname}/e2e/support/bundle-harnesses.ts`,
  forbidOnly: !!process.env.CI,
  reporter: 'line',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: {width: 390, height: 844},
    launchOptions: {executablePath: findBrowser()},
  },
  webServer: {command: 'tsx scripts/serve.ts', cwd: import.meta.dirname, port, env: {PORT: String(port)}},
});
