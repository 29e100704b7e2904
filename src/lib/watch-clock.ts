/**
 * Calls `check` at once, and again after as many milliseconds as it answers, until it answers nothing or the function
 * given back is called. Timers stand still while a device sleeps, so it is also called whenever the page comes back.
 */
export function watchClock(check: (now: number) => number | undefined) {
  const watch = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    clearTimeout(timer);
    const wait = check(Date.now());
    if (wait !== undefined) timer = setTimeout(look, wait);
  };
  document.addEventListener('visibilitychange', look, {signal: watch.signal});
  addEventListener('pageshow', look, {signal: watch.signal});
  look();
  return () => {
    watch.abort();
    clearTimeout(timer);
  };
}
