import {useSyncExternalStore} from 'react';

const followNothing = () => () => {};

/**
 * Something that only the device knows. The delivered page and its first paint show `delivered` in its place.
 * `read` must give the same value each time while nothing has changed.
 */
export const useDeviceValue = <T>(read: () => T, delivered: T) =>
  useSyncExternalStore(followNothing, read, () => delivered);
