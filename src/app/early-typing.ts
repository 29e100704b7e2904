/** A delivered page takes typing before its scripts run. React leaves such text in its field but never reports it. */

type TextField = HTMLInputElement | HTMLTextAreaElement;

const textTypes = ['text', 'textarea', 'number', 'search', 'password'];

/** To be called as the page is taken over, before any field is drawn again. */
export function reportEarlyTyping() {
  for (const field of document.querySelectorAll<TextField>('input, textarea')) {
    const {type, value, defaultValue} = field;
    if (textTypes.includes(type) && value !== defaultValue) queueMicrotask(() => retype(field, value));
  }
}

/** React watches the element's own `value` for changes; the prototype's setter gets past it, as a key does. */
function retype(field: TextField, text: string) {
  field.value = field.defaultValue;
  Reflect.set(Object.getPrototypeOf(field), 'value', text, field);
  field.dispatchEvent(new Event('input', {bubbles: true}));
}
