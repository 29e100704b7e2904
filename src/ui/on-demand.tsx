import {type ComponentType, type ReactNode, useEffect, useState} from 'react';

type StandIns = {waiting?: ReactNode; failure: ReactNode};

/**
 * A screen whose code is fetched when it is first shown. Unlike `lazy` it can be pre-rendered, and fails by itself
 * alone: the screen around it keeps what the user has done there.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return function OnDemand({waiting, failure, ...props}: Props & StandIns) {
    const [Screen, setScreen] = useState<ComponentType<Props> | 'failed'>();
    useEffect(() => {
      load().then(
        (loaded) => setScreen(() => loaded),
        () => setScreen('failed'),
      );
    }, []);
    if (!Screen) return waiting;
    return Screen === 'failed' ? failure : <Screen {...(props as Props)} />;
  };
}
