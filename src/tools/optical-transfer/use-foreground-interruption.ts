/*
 * Tells a screen whether its page has been hidden or has just come back, so that it can explain an
 * interruption. The browser's visibilitychange event drives one piece of state: hiding the page
 * gives 'background-paused', and showing it again gives 'resumed', which a timer turns back into
 * 'active'. Listener, timer and last known visibility live inside one effect, so they begin and
 * end together with enabled.
 */
import {useEffect, useState} from 'react';

/**
 * The texts for sending and scanning use these values as keys, so the two must be changed
 * together.
 */
export type ForegroundInterruption = 'active' | 'background-paused' | 'resumed';

/**
 * Time in milliseconds that 'resumed' stays up before it gives way to 'active'.
 */
const RESUMED_MS = 3000;

/** A hidden page neither draws nor films. This pauses nothing itself; it lets a screen say what happened. */
export function useForegroundInterruption(enabled: boolean): ForegroundInterruption {
  const [state, setState] = useState<ForegroundInterruption>('active');
  useEffect(() => {
    if (!enabled) return;
    // Starts as false whatever the page's real visibility. If the effect begins on a hidden page,
    // the first return to view matches this value and is ignored, so no 'resumed' appears without
    // a 'background-paused' before it.
    let wasHidden = false;
    let timer: number | undefined;
    const onChange = () => {
      // Lets only real changes through; a repeated event with the same visibility would otherwise
      // restart the timer.
      if (document.hidden === wasHidden) return;
      wasHidden = document.hidden;
      // Cancels the pending return to 'active'. If the page comes back and is hidden again 1000 ms
      // later, the old timer would otherwise fire 2000 ms after that and report 'active' for a
      // hidden page. On the first change timer is undefined, which clearTimeout ignores.
      clearTimeout(timer);
      setState(wasHidden ? 'background-paused' : 'resumed');
      if (!wasHidden) timer = window.setTimeout(() => setState('active'), RESUMED_MS);
    };
    document.addEventListener('visibilitychange', onChange);
    // Runs on unmount and when enabled changes. Resetting the state here keeps an old
    // 'background-paused' from showing when the hook is enabled again.
    return () => {
      document.removeEventListener('visibilitychange', onChange);
      clearTimeout(timer);
      setState('active');
    };
  }, [enabled]);
  // The cleanup runs only after the render in which enabled turned false, so that render still
  // holds the old state; this hides it.
  return enabled ? state : 'active';
}
