/** A refusal may come late; the second way is tried only while the text is `stillValid`. Rejects with COPY_FAILED. */
export async function writeToClipboard(text: string, stillValid = () => true) {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    if (!stillValid() || !copyByCommand(text)) throw new Error('COPY_FAILED');
  }
}

/** For web views without a clipboard, or with one that refuses. */
function copyByCommand(text: string) {
  // A dialog keeps the focus to itself, and without focus the command claims success but copies nothing.
  const dialog = [...document.querySelectorAll('dialog[open], [aria-modal="true"]')].at(-1);
  const focused = document.activeElement;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true; // keeps the phone's keyboard down
  field.style.cssText = 'position: fixed; inset: 0 auto auto 0; opacity: 0';
  (dialog ?? document.body).append(field);
  try {
    field.focus({preventScroll: true});
    field.select();
    return document.activeElement === field && document.execCommand('copy');
  } finally {
    field.remove();
    if (focused instanceof HTMLElement) focused.focus({preventScroll: true});
  }
}
