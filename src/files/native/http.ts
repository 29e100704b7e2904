/** The HTTP client of the phone's shell: the only way to another host, since the pages' content policy allows none. */
import {Capacitor, CapacitorHttp} from '@capacitor/core';
import {isVokNativeAvailable} from './vok-native.ts';

const TIME_LIMIT_MS = 10_000;

/** The platform is asked first, because in a plain browser the plugin claims to be there too. */
export const canReachWebService = () =>
  isVokNativeAvailable() && Capacitor.isPluginAvailable('VokNative') && Capacitor.isPluginAvailable('CapacitorHttp');

/** Completes with any answer, whatever its status, and rejects when none came. `data` is parsed if it was JSON. */
export const postJson = (url: string, body: object): Promise<{status: number; data: unknown}> =>
  CapacitorHttp.post({
    url,
    headers: {'Content-Type': 'application/json'},
    data: body,
    connectTimeout: TIME_LIMIT_MS,
    readTimeout: TIME_LIMIT_MS,
    disableRedirects: true,
  });
