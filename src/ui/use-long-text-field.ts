/**
 * Keeps a text area quick with a million characters in it. Converting them takes milliseconds; what holds a page
 * for seconds is the browser's own work on the field, and this hook spares it most of that.
 */
import {type ClipboardEvent, useLayoutEffect, useRef, useState} from 'react';

const LONG = 50_000;
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/** Gives the props that stand in for the area's `value`. */
export function useLongTextField(value: string) {
  const ref = useRef<HTMLTextAreaElement>(null);
  const [defaultValue] = useState(value);
  const lastValue = useRef(value);

  // React would copy a `value` into the element's content as well, at which the browser builds every line anew.
  useLayoutEffect(() => {
    if (lastValue.current === value) return; // at the start the field may hold early typing, not yet reported
    lastValue.current = value;
    const field = ref.current!;
    chooseWrapping(field, value);
    if (field.value !== value) field.value = value;
  }, [value]);

  return {ref, defaultValue, onPaste: pasteLongTextDirectly};
}

/** Wrapping one endless line of mixed scripts takes seconds, so such a line scrolls sideways instead. */
function chooseWrapping(field: HTMLTextAreaElement, text: string) {
  const wrap = text.split('\n').some((line) => line.length > LONG) ? 'off' : 'soft';
  if (field.wrap !== wrap) field.wrap = wrap; // even the same value would restyle every line
}

/** The browser's own paste takes many seconds over a long line with emoji in it. The price: this one can't be undone. */
function pasteLongTextDirectly(event: ClipboardEvent<HTMLTextAreaElement>) {
  const text = event.clipboardData.getData('text/plain').replace(/\r\n?/g, '\n');
  if (text.length <= LONG) return;
  event.preventDefault();
  const field = event.currentTarget;
  chooseWrapping(field, text); // first, because placing the caret lays the text out
  const {value, maxLength, selectionStart, selectionEnd} = field;
  const room = maxLength < 0 ? text.length : maxLength - value.length + selectionEnd - selectionStart;
  const fitting = text.length > room ? text.slice(0, Math.max(0, room)).replace(HALF_CHARACTER, '') : text;
  field.setRangeText(fitting, selectionStart, selectionEnd, 'end');
  field.dispatchEvent(new Event('input', {bubbles: true}));
}
