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
    const element = target.current;
    const reveal = () => element?.scrollIntoView({block: 'nearest'});
    reveal();
    // A picture takes its room only when it has loaded.
    for (const image of element?.querySelectorAll('img') ?? []) {
      if (!image.complete) image.addEventListener('load', reveal, {once: true});
    }
  }, [result]);
  return target;
}
