/** Tells a screen that shows secrets when the phone's screen may be seen by others, and on Android prevents it. */
import type {PluginListenerHandle} from '@capacitor/core';
import {getVokNativePlatform, vokNative} from './vok-native.ts';

/** Ample for calls that only note a handler. */
const REGISTRATION_LIMIT_MS = 5000;

export type VokProtectionHandlers = {
  onBackground: () => void;
  onCaptureChanged: (isCaptured: boolean) => void;
  onScreenshot: () => void;
};

/** Completes with the operation that ends the subscription. */
export async function observeVokProtection(handlers: VokProtectionHandlers): Promise<() => Promise<void>> {
  const platform = getVokNativePlatform();
  if (!platform) return async () => {};
  const isAndroid = platform === 'android';

  if (isAndroid) await protect();
  const registrations = await Promise.allSettled(
    [
      vokNative.addListener('appBackgrounded', () => handlers.onBackground()),
      vokNative.addListener('screenCaptureChanged', ({isCaptured}) => handlers.onCaptureChanged(isCaptured)),
      vokNative.addListener('screenshotTaken', () => handlers.onScreenshot()),
    ].map(withinLimit),
  );
  const listeners = registrations.flatMap((one) => (one.status === 'fulfilled' ? [one.value] : []));
  const end = async () => {
    try {
      throwFailure(await Promise.allSettled(listeners.map((listener) => listener.remove())));
    } finally {
      if (isAndroid) await unprotect();
    }
  };

  if (listeners.length < registrations.length) await end().catch(() => {});
  throwFailure(registrations);
  let ending: Promise<void> | undefined;
  return () => {
    ending ??= end();
    return ending;
  };
}

/** The shell's package keeps it to itself when a registration fails: its promise never ends. */
function withinLimit(registration: Promise<PluginListenerHandle>) {
  return new Promise<PluginListenerHandle>((resolve, reject) => {
    const limit = setTimeout(() => {
      reject(new Error('NATIVE_FAILURE'));
      registration.then((latecomer) => latecomer.remove()).catch(() => {});
    }, REGISTRATION_LIMIT_MS);
    registration.then(resolve, reject).finally(() => clearTimeout(limit));
  });
}

function throwFailure(results: PromiseSettledResult<unknown>[]) {
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
}

// The phone has one switch for all subscriptions: it goes off after the last, and one call waits for the other.
let subscriptions = 0;
let latestSwitch = Promise.resolve();

const inTurn = (step: () => Promise<void>) => {
  latestSwitch = latestSwitch.then(step, step);
  return latestSwitch;
};

const protect = () =>
  inTurn(async () => {
    await vokNative.setProtectionEnabled({enabled: true});
    subscriptions++;
  });

const unprotect = () =>
  inTurn(async () => {
    subscriptions--;
    if (subscriptions === 0) await vokNative.setProtectionEnabled({enabled: false});
  });
