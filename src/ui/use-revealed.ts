import {useEffect, useRef} from 'react';

/**
 * The result of a press comes into view by itself: the element that bears this reference is scrolled to, no further
 * than needed, once for each new `result`.
 */
export function useRevealed<Target extends HTMLElement = HTMLElement>(result: unknown) {
  const target = useRef<Target>(null);
  const revealed = useRef<unknown>(undefined);
  useEffect(() => {
    if (!result || result === revealed.current) return;
    revealed.current = result;
    target.current?.scrollIntoView({block: 'nearest'});
  }, [result]);
  return target;
}
