/**
 * Work that is overtaken is dropped in one way: by an `AbortSignal`. Handlers take theirs from this hook, effects make
 * their own `AbortController`, and logic is given a `signal` and looks at it after every wait.
 */
import {useCallback, useEffect, useRef} from 'react';

/** Gives the function that starts a run. A run's signal fires when the next one starts or the screen goes. */
export function useLatestRun() {
  const run = useRef<AbortController>(undefined);
  useEffect(() => () => run.current?.abort(), []);
  return useCallback(() => {
    run.current?.abort();
    run.current = new AbortController();
    return run.current.signal;
  }, []);
}
