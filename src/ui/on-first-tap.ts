import type {MouseEvent} from 'react';

/** For a button that a press elsewhere can bring under the finger: a double tap's second half is not meant for it. */
export const onFirstTap = (action: () => void) => (event: MouseEvent) => {
  if (event.detail <= 1) action();
};
