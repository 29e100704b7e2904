import {useEffect, useRef} from 'react';
import {normalizeAppPathname} from '../lib/locales.ts';
import {useRoutePath} from './navigation.tsx';

/** Gives the function that goes back in the history. A screen outlasts its step, and a second tap must not take another. */
export function useSingleStepBack() {
  const path = useRoutePath();
  const isLeaving = useRef(false);
  useEffect(() => {
    // The step may have stayed within the page, or the page may return from the browser's cache.
    const arrive = () => {
      isLeaving.current = normalizeAppPathname(location.pathname) !== path;
    };
    const listening = new AbortController();
    for (const type of ['popstate', 'pageshow']) addEventListener(type, arrive, {signal: listening.signal});
    return () => listening.abort();
  }, [path]);
  return () => {
    if (!isLeaving.current) history.back();
    isLeaving.current = true;
  };
}
