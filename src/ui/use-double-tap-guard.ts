import {type MouseEvent, useRef} from 'react';

/**
 * The first tap of a double one may bring another control under the finger, which the second would press unseen. Spread
 * over an element, this drops such taps within it. Tapping one control again and again goes on working.
 */
export function useDoubleTapGuard() {
  const lastControl = useRef<Element>(null);
  const onClickCapture = (event: MouseEvent) => {
    const control = (event.target as Element).closest('button, a, label, summary');
    if (event.detail > 1 && control && control !== lastControl.current) {
      event.preventDefault();
      event.stopPropagation();
    } else {
      lastControl.current = control;
    }
  };
  return {onClickCapture};
}
