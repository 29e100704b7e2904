/** A delivered page takes input before its scripts run. React leaves that in its field but never reports it. */

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

const textTypes = ['text', 'textarea', 'number', 'search', 'password'];

/** To be called as the page is taken over, before any field is drawn again. */
export function reportEarlyTyping() {
  for (const field of document.querySelectorAll<Field>('input, textarea, select')) {
    // A setting counts only if the browser can't have put it back: that would overrule what the page's address says.
    // (A box's own `autocomplete` is always empty in Firefox.)
    if (!textTypes.includes(field.type) && field.getAttribute('autocomplete') !== 'off') continue;
    const {value} = field;
    if (field instanceof HTMLInputElement && field.type === 'checkbox') {
      if (field.checked !== field.defaultChecked) queueMicrotask(() => retick(field));
    } else if (value !== deliveredValue(field)) {
      queueMicrotask(() => retype(field, value));
    }
  }
}

const deliveredValue = (field: Field) =>
  'options' in field ? (field.querySelector<HTMLOptionElement>('[selected]') ?? field).value : field.defaultValue;

/** React watches the element's own `value` for changes; the prototype's setter gets past it, as a key does. */
function retype(field: Field, text: string) {
  field.value = deliveredValue(field);
  Reflect.set(Object.getPrototypeOf(field), 'value', text, field);
  field.dispatchEvent(new Event('options' in field ? 'change' : 'input', {bubbles: true}));
}

function retick(box: HTMLInputElement) {
  box.checked = box.defaultChecked;
  box.click();
}
