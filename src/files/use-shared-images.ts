import {useEffect, useEffectEvent, useState} from 'react';
import {useDeviceValue} from '../lib/use-device-value.ts';
import {hasSharedImagesPlugin, readSharedImages} from './native/shared-images.ts';

/** Whether this page was opened for shared images. */
export const useSharedImagesMode = () =>
  useDeviceValue(() => new URLSearchParams(location.search).has('shared-images') && hasSharedImagesPlugin(), false);

/**
 * Reads the shared images once, on a page that was opened for them. After an empty share, `onFiles` gets an empty list;
 * `count` is 0 then, and after a failure.
 */
export function useSharedImages(onFiles: (files: File[]) => void) {
  const isShared = useSharedImagesMode();
  const [count, setCount] = useState<number>();
  const deliver = useEffectEvent(onFiles);
  const isReading = isShared && count === undefined;

  useEffect(() => {
    if (!isReading) return;
    const reading = new AbortController();
    readSharedImages(reading.signal)
      .then((files) => {
        reading.signal.throwIfAborted();
        deliver(files);
        setCount(files.length);
      })
      .catch(() => reading.signal.aborted || setCount(0));
    return () => reading.abort();
  }, [isReading]);

  return {isReading, count};
}
