import {availableParallelism} from 'node:os';
import {defineConfig} from '@playwright/test';
import {findBrowser} from './scripts/browser.ts';

const port = Number(process.env.PORT ?? 4174);

/**
 * Even headless, Chromium draws its address bar's pop-ups as web pages in each new window, which costs more than most
 * journeys. This list replaces Playwright's own, so it repeats what of that concerns us.
 */
const disabledFeatures = [
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,PreloadTopChromeWebUI',
  'AvoidUnnecessaryBeforeUnloadCheckSync,DestroyProfileOnBrowserClose,PaintHolding,HttpsUpgrades',
  'MediaRouter,LensOverlay,OptimizationHints,NetworkTimeServiceQuerying,AimEnabled,PreconnectToSearch',
].join();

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
    launchOptions: {executablePath: findBrowser(), args: [`--disable-features=${disabledFeatures}`]},
  },
  webServer: {command: 'tsx scripts/serve.ts', cwd: import.meta.dirname, port, env: {PORT: String(port)}},
});
