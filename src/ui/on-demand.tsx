import type {ComponentType, ReactNode} from 'react';
import {library} from '../lib/library.ts';
import {LibraryStatus} from './LibraryStatus.tsx';
import {useLibrary} from './use-library.ts';

/**
 * A screen whose code is fetched when it is first shown. Unlike `lazy` it can be pre-rendered, and fails by itself
 * alone: the screen around it keeps what the user has done there.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const loadScreen = library(load);
  return function OnDemand({waiting, ...props}: Props & {waiting: ReactNode}) {
    const arrival = useLibrary(loadScreen);
    const {library: Screen, hasFailed} = arrival;
    if (hasFailed) return <LibraryStatus load={arrival} isAwaited />;
    return Screen ? <Screen {...(props as unknown as Props)} /> : waiting;
  };
}
