import type {PointerEvent} from 'react';

/**
 * For a form whose result goes at the next press or edit, as its `onPointerDown`. A page that got shorter would move
 * under the finger, so the form keeps its height, but for what can be scrolled away below: that isn't needed, and so an
 * empty place lasts no longer than it is in view.
 */
export function keepHeight({currentTarget: form}: PointerEvent<HTMLElement>) {
  const {scrollHeight, clientHeight, scrollTop} = form.closest('main')!;
  const unseen = scrollHeight - clientHeight - scrollTop;
  form.style.minBlockSize = `${Math.max(0, form.offsetHeight - unseen)}px`;
}
