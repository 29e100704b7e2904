import {observeVokProtection} from '../../../files/native/screen-protection.ts';
import type {GuardEvent} from './flow.ts';

/** Tells of all that makes the screen no place for a secret, until the signal fires. */
export function watchScreen(tell: (event: GuardEvent) => void, signal: AbortSignal) {
  document.addEventListener('visibilitychange', () => document.hidden && tell('background'), {signal});
  // Where the phone tells nothing, the page's visibility and the countdown still guard the message.
  watchPhone(tell, signal).catch(() => {});
}

async function watchPhone(tell: (event: GuardEvent) => void, signal: AbortSignal) {
  const unsubscribe = await observeVokProtection({
    onBackground: () => tell('background'),
    onCaptureChanged: (isCaptured) => tell(isCaptured ? 'captureStarted' : 'captureEnded'),
    onScreenshot: () => tell('screenshot'),
  });
  if (!signal.aborted) await new Promise((resolve) => signal.addEventListener('abort', resolve));
  await unsubscribe();
}
