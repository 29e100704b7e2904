import type {ComponentType, ReactNode} from 'react';
import {library} from '../lib/library.ts';
import {LibraryStatus} from './LibraryStatus.tsx';
import {useLibrary} from './use-library.ts';

type StandIns = {waiting: ReactNode; failure?: string};

/**
 * A screen whose code is fetched when it is first shown. Unlike `lazy` it can be pre-rendered, and fails by itself
 * alone: the screen around it keeps what the user has done there.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const loadScreen = library(load);
  return function OnDemand({waiting, failure, ...props}: Props & StandIns) {
    const arrival = useLibrary(loadScreen);
    const {library: Screen, hasFailed} = arrival;
    if (hasFailed) return <LibraryStatus load={arrival} isAwaited failure={failure} />;
    return Screen ? <Screen {...(props as unknown as Props)} /> : waiting;
  };
}
