import {useLayoutEffect, useRef} from 'react';

/**
 * A control loses the focus when it is disabled. Inside the element that bears this reference it gets it back when the
 * wait is over, unless the user has moved on. Where the control has made way meanwhile, the first match of the
 * selector `successor` gets it.
 */
export function useKeptFocus(isDisabled: boolean, successor?: string) {
  const area = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement;
    if (!isDisabled || !area.current?.contains(focused)) return;
    return () => {
      if (document.activeElement !== document.body) return;
      const target = focused.isConnected || !successor ? focused : area.current?.querySelector<HTMLElement>(successor);
      target?.focus({preventScroll: true});
    };
  }, [isDisabled, successor]);
  return area;
}
