import {useSyncExternalStore} from 'react';

const neverChanges = () => () => {};

/** Asks the device at every render. A page as delivered knows nothing of the device, so there the answer is no. */
export const useDeviceAnswer = (ask: () => boolean) => useSyncExternalStore(neverChanges, ask, () => false);
