/** Says something once to those who listen to the page: what a sighted user sees happen without a text of its own. */

/**
 * Makes an empty element speak. The frame keeps one on every screen, and so does each modal dialog, because everything
 * outside a dialog is silent while it is open.
 */
export const speaker = {className: 'sr-only', 'aria-live': 'polite', 'data-speaker': true} as const;

const MODAL = ':is(dialog[open], [aria-modal="true"])';
/** The same sentence again is only a change, and so only read, after the speaker has been empty for a moment. */
const PAUSE_MS = 50;
/** What stayed for longer would be read once more when a dialog closes, or be found where it means nothing. */
const STAY_MS = 5000;

const waiting = new Set<string>();
let stay: ReturnType<typeof setTimeout>;

export function announce(text: string) {
  if (waiting.size === 0) {
    fallSilent();
    setTimeout(speak, PAUSE_MS);
  }
  waiting.add(text);
}

function fallSilent() {
  clearTimeout(stay);
  for (const element of document.querySelectorAll('[data-speaker]')) element.textContent = '';
}

function speak() {
  const find = (selector: string) => [...document.querySelectorAll(selector)].at(-1);
  const target = find(`${MODAL} [data-speaker]`) ?? find('[data-speaker]');
  if (target) target.textContent = [...waiting].join('\n');
  waiting.clear();
  stay = setTimeout(fallSilent, STAY_MS);
}
