/** Two ways to keep a double tap's second half from pressing what its first half has brought under the finger. */

import {type MouseEvent, useRef} from 'react';
import {isRepeatedTap} from '../lib/repeated-tap.ts';

/** For a single button, wherever it stands. It ignores every quick repeat, also of a tap on itself. */
export const onFirstTap = (action: () => void) => (event: MouseEvent) => {
  if (!isRepeatedTap(event)) action();
};

/** Spread over an element, for all controls within it. Tapping one control again and again goes on working. */
export function useDoubleTapGuard() {
  const lastControl = useRef<Element>(null);
  const onClickCapture = (event: MouseEvent) => {
    const control = (event.target as Element).closest('button, a, label, summary');
    if (isRepeatedTap(event) && control && control !== lastControl.current) {
      event.preventDefault();
      event.stopPropagation();
    } else {
      lastControl.current = control;
    }
  };
  return {onClickCapture};
}
