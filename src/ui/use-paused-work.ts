import {startTransition, useEffect, useState} from 'react';

/**
 * For a live tool whose work is too heavy for every key: it runs once `input` has stood still for a moment, and its
 * outcome is given only while that input is the current one. Memoize `input`, and pass none while there is nothing to
 * do. `work` stays the same function and tells of a failure in its outcome; its signal fires when the input changes.
 */
export function usePausedWork<Input, Outcome>(
  input: Input | undefined,
  work: (input: Input, signal: AbortSignal) => Outcome | Promise<Outcome>,
  pauseMs = 120,
) {
  const [done, setDone] = useState<{input: Input; outcome: Outcome}>();
  useEffect(() => {
    if (input === undefined) return;
    const run = new AbortController();
    const pause = setTimeout(async () => {
      const outcome = await work(input, run.signal);
      // As a transition, a result of thousands of rows is built in slices, with the next key let through.
      if (!run.signal.aborted) startTransition(() => setDone({input, outcome}));
    }, pauseMs);
    return () => {
      clearTimeout(pause);
      run.abort();
      setDone(undefined);
    };
  }, [input, work, pauseMs]);
  return done?.input === input ? done?.outcome : undefined;
}
