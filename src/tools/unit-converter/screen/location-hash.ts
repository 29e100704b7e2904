/** Reads and writes the fragment of the converter's address, and of no other page's. */
import {normalizeAppPathname} from '../../../lib/locales.ts';

/**
 * After 100 history calls in ten seconds WebKit throws, and refuses navigation too; a held key gets there in three.
 * So a run of writes is let through at once only up to a point, and then paced: 87 in ten seconds at most.
 */
const WRITE_PACE_MS = 150;
const UNPACED_WRITES = 20;

/** When the writes made so far would be over, had each been paced. */
let pacedUntil = 0;

/** The fragment that the screen stands for: the last one read or written. */
let shownHash = '';

/** The screen stays for a moment after the address has moved on to another page. */
const isOwnAddress = () => normalizeAppPathname(location.pathname) === '/tools/unit-converter';

const readLocationHash = () => location.hash.slice(1);

/** Reports the fragment that is there now, if any, and each later one that the screen didn't write itself. */
export function subscribeToLocationHash(onChange: (hash: string) => void) {
  const follow = () => {
    if (!isOwnAddress() || readLocationHash() === shownHash) return;
    shownHash = readLocationHash();
    onChange(shownHash);
  };
  const listening = new AbortController();
  addEventListener('popstate', follow, {signal: listening.signal});
  addEventListener('hashchange', follow, {signal: listening.signal});
  shownHash = '';
  follow();
  return () => listening.abort();
}

/** Replaces the fragment of the current history entry. A write that has to wait is dropped by the returned function. */
export function writeConverterHash(hash: string) {
  const address = location.href;
  const waiting = new AbortController();
  const write = () => {
    waiting.abort();
    if (location.href === address) replaceHash(hash);
  };
  const wait = pacedUntil - UNPACED_WRITES * WRITE_PACE_MS - performance.now();
  if (wait <= 0) {
    write();
    return () => {};
  }
  const {signal} = waiting;
  const timer = setTimeout(write, wait);
  signal.addEventListener('abort', () => clearTimeout(timer));
  // A press outside the form may leave the page, after which this entry can't be reached any more.
  const writeIfLeaving = ({target}: Event) => (target as Element).closest('.converter') || write();
  addEventListener('click', writeIfLeaving, {capture: true, signal});
  return () => waiting.abort();
}

function replaceHash(hash: string) {
  if (!isOwnAddress() || readLocationHash() === hash) return;
  pacedUntil = Math.max(pacedUntil, performance.now()) + WRITE_PACE_MS;
  try {
    history.replaceState(history.state, '', `${location.pathname}${location.search}#${hash}`);
    shownHash = hash;
  } catch {
    // The screen works on without its address, and the next change tries again.
  }
}
