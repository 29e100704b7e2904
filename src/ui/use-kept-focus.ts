import {useLayoutEffect, useRef} from 'react';

/**
 * A control loses the focus when it is disabled. Inside the element that bears this reference it gets it back when the
 * wait is over, unless the user has moved on.
 */
export function useKeptFocus(isDisabled: boolean) {
  const area = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement;
    if (!isDisabled || !area.current?.contains(focused)) return;
    return () => {
      if (document.activeElement === document.body) focused.focus({preventScroll: true});
    };
  }, [isDisabled]);
  return area;
}
