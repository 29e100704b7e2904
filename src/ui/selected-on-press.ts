import type {MouseEvent, PointerEvent} from 'react';

type Press = {x: number; y: number; hadFocus: boolean};

let press: Press | undefined;

/** Further than this, in pixels, and the press was a drag, which selects what it covers. */
const STILL = 4;

/**
 * For a short field that comes filled with a value to be replaced. Spread over the element, this selects the content
 * when a press brings the focus, so that typing replaces it; the next press sets the caret. The Tab key selects anyway.
 */
export const selectedOnPress = {
  onPointerDown({currentTarget: field, clientX: x, clientY: y}: PointerEvent<HTMLInputElement>) {
    press = {x, y, hadFocus: document.activeElement === field};
  },
  onClick({currentTarget: field, clientX, clientY}: MouseEvent<HTMLInputElement>) {
    // A press on the label arrives as a click alone.
    const {x, y, hadFocus} = press ?? {x: clientX, y: clientY, hadFocus: false};
    press = undefined;
    if (hadFocus || Math.hypot(clientX - x, clientY - y) > STILL) return;
    // A phone sets its caret only after the click. And on Android, a tap on what `select()` has selected sets none.
    requestAnimationFrame(() => document.activeElement === field && document.execCommand('selectAll'));
  },
};
