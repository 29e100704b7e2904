import {useRef, useState} from 'react';
import {useLatestRun} from './use-latest-run.ts';

/** Runs one operation at a time: a second press, even before the buttons are disabled, starts nothing. */
export function useOperation() {
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const startRun = useLatestRun();

  /** The signal fires when the view goes. */
  const run = async (operation: (signal: AbortSignal) => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      await operation(startRun());
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };
  return {isBusy, run};
}
