import {expect, test, vi} from 'vitest';
import {observeVokProtection} from './screen-protection.ts';

const phone = vi.hoisted(() => ({platform: '', failing: '', calls: [] as string[]}));
vi.mock('./vok-native.ts', () => {
  const call = async (name: string) => {
    if (name === phone.failing) throw new Error('NATIVE_FAILURE');
    phone.calls.push(name);
  };
  return {
    getVokNativePlatform: () => phone.platform,
    vokNative: {
      setProtectionEnabled: ({enabled}: {enabled: boolean}) => call(enabled ? 'on' : 'off'),
      addListener: (event: string) => call(`+${event}`).then(() => ({remove: () => call(`-${event}`)})),
    },
  };
});

const added = '+appBackgrounded +screenCaptureChanged';
const removed = '-appBackgrounded -screenCaptureChanged';

test.each([
  ['', '', ''],
  ['ios', '', `${added} +screenshotTaken ${removed} -screenshotTaken`],
  ['android', 'on', 'NATIVE_FAILURE'],
  ['android', '+screenshotTaken', `on ${added} ${removed} off NATIVE_FAILURE`],
  ['android', '-screenshotTaken', `on ${added} +screenshotTaken ${removed} off NATIVE_FAILURE`],
])('a subscription on %j where %j fails leaves nothing behind', async (platform, failing, calls) => {
  Object.assign(phone, {platform, failing, calls: []});
  await observeVokProtection({onBackground() {}, onCaptureChanged() {}, onScreenshot() {}})
    .then((end) => end())
    .catch((error) => phone.calls.push(error.message));
  expect(phone.calls.join(' ')).toBe(calls);
});
