/**
 * Journeys with a camera. Chromium plays a video file in its place, over and over; the file is named when the browser
 * starts, so each of these tests has a browser of its own. Declare them `HEAVY`, and record before the page asks for
 * the camera.
 */
import {open, rm} from 'node:fs/promises';
import type {Page} from '@playwright/test';
import {type Code, HEIGHT, type Shot, setUpCamera, WIDTH} from './filming.ts';
import {test as base} from './test.ts';

type Camera = {
  /** Films each code for one picture. */
  record: (codes: Code[], options?: Shot & {fps?: number}) => Promise<void>;
  /** Whether any camera that the page was given is still running. */
  isOn: (page: Page) => Promise<boolean>;
};

type Watched = typeof window & {cameraTracks: MediaStreamTrack[]};

export const test = base.extend<{camera: Camera; recording: string}>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  recording: async ({}, use, testInfo) => {
    const path = testInfo.outputPath('camera.y4m');
    await use(path);
    await rm(path, {force: true});
  },
  context: async ({playwright, launchOptions, recording}, use) => {
    const args = [
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${recording}`,
    ];
    const browser = await playwright.chromium.launch({
      ...launchOptions,
      args: [...(launchOptions.args ?? []), ...args],
    });
    const context = await browser.newContext();
    await context.addInitScript(watchTracks);
    await use(context);
    await browser.close();
  },
  camera: ({recording}, use) =>
    use({
      record: (codes, {fps = 60, ...shot} = {}) => writeRecording(recording, codes, fps, shot),
      isOn: (page) =>
        page.evaluate(() => (window as Watched).cameraTracks.some(({readyState}) => readyState === 'live')),
    }),
});

function watchTracks() {
  const {mediaDevices} = navigator;
  if (!mediaDevices) return;
  const request = mediaDevices.getUserMedia.bind(mediaDevices);
  (window as Watched).cameraTracks = [];
  mediaDevices.getUserMedia = async (constraints) => {
    const stream = await request(constraints);
    (window as Watched).cameraTracks.push(...stream.getTracks());
    return stream;
  };
}

/** YUV4MPEG2: a line of text, then for each picture its brightness and two quarter-size planes of colour. */
async function writeRecording(path: string, codes: Code[], fps: number, shot: Shot) {
  const film = setUpCamera(Math.sqrt(codes[0]!.length), shot);
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const file = await open(path, 'w');
  await file.write(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F${fps}:1 Ip A1:1 C420jpeg\n`);
  for (const code of codes) await file.writev([Buffer.from('FRAME\n'), film(code), noColour]);
  await file.close();
}
