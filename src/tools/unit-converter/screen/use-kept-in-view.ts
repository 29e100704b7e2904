import {useEffect, useRef} from 'react';

/**
 * Scrolls a row or column of buttons so that its chosen one shows, as after a link has opened an item far down.
 * Without one, a column starts at its top. `scrollIntoView` would move the page as well.
 */
export function useKeptInView<Box extends HTMLElement>(chosenKey: string | undefined) {
  const box = useRef<Box>(null);
  useEffect(() => {
    if (!box.current) return;
    const chosen = chosenKey && box.current.querySelector('[aria-pressed="true"], [aria-current="true"]');
    if (!chosen) return void box.current.scrollTo({top: 0});
    const outer = box.current.getBoundingClientRect();
    const inner = chosen.getBoundingClientRect();
    if (inner.left < outer.left || inner.right > outer.right)
      box.current.scrollLeft += inner.left - outer.left - (outer.width - inner.width) / 2;
    if (inner.top < outer.top || inner.bottom > outer.bottom)
      box.current.scrollTop += inner.top - outer.top - (outer.height - inner.height) / 2;
  }, [chosenKey]);
  return box;
}
