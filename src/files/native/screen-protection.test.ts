/** Runs over the shell's real package: its listeners have ways of their own. */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {observeVokProtection} from './screen-protection.ts';

const phone = vi.hoisted(() => {
  const phone = {platform: '', failing: '', calls: [] as string[]};
  const call = async (name: string) => {
    if (name === phone.failing) throw new Error('NATIVE_FAILURE');
    phone.calls.push(name);
  };
  // The package picks the bridge function by `rtype`: "promise" goes to `nativePromise`,
  // "callback" to `nativeCallback`.
  const methods = [
    {name: 'setProtectionEnabled', rtype: 'promise'},
    {name: 'addListener', rtype: 'callback'},
    {name: 'removeListener', rtype: 'promise'},
  ];
  const Capacitor = {
    PluginHeaders: [{name: 'VokNative', methods}],
    nativePromise: (_plugin: string, method: string, {enabled, eventName}: {enabled?: boolean; eventName?: string}) =>
      call(method === 'removeListener' ? `-${eventName}` : enabled ? 'on' : 'off'),
    nativeCallback: async (_plugin: string, _method: string, {eventName}: {eventName: string}) => {
      // A registration does not fail here but comes after 60 seconds, far beyond the limit of 5,
      // so it arrives as a latecomer.
      if (phone.failing === `+${eventName}`) await new Promise((resolve) => setTimeout(resolve, 60_000));
      phone.calls.push(`+${eventName}`);
      return eventName;
    },
  };
  // The platform is read through getters, so each row can switch it without loading the package
  // again.
  Object.defineProperties(globalThis, {
    Capacitor: {value: Capacitor, writable: true},
    androidBridge: {get: () => phone.platform === 'android'},
    webkit: {get: () => ({messageHandlers: {bridge: phone.platform === 'ios'}})},
  });
  return phone;
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const added = '+appBackgrounded +screenCaptureChanged';
const removed = '-appBackgrounded -screenCaptureChanged';

// The rows share the module's count of subscriptions: one left behind by an earlier row would keep
// the count above zero and the later "off" would be missing. When "on" fails, nothing has been
// registered or counted yet, so only the error is listed.
test.each([
  ['', '', ''],
  ['ios', '', `${added} +screenshotTaken ${removed} -screenshotTaken`],
  ['android', 'on', 'NATIVE_FAILURE'],
  // It is given up, and removed when it comes after all.
  ['android', '+screenshotTaken', `on ${added} ${removed} off NATIVE_FAILURE +screenshotTaken -screenshotTaken`],
  ['android', '-screenshotTaken', `on ${added} +screenshotTaken ${removed} off NATIVE_FAILURE`],
])('a subscription on %j where %j fails leaves nothing behind', async (platform, failing, calls) => {
  Object.assign(phone, {platform, failing, calls: []});
  void observeVokProtection({onBackground() {}, onCaptureChanged() {}, onScreenshot() {}})
    .then((end) => end())
    .catch((error) => phone.calls.push(error.message));
  // Passes both the limit of 5 seconds and the late arrival at 60.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(phone.calls.join(' ')).toBe(calls);
});
