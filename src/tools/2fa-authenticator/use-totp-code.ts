import {useEffect, useState} from 'react';
import {watchClock} from '../../lib/watch-clock.ts';
import {computeTotp, secondsLeft, type TotpConfig} from './totp.ts';
import {totpErrorMessage} from './totp-config.ts';

type TotpCodeResult = {config: TotpConfig; code?: string; error?: string};

/** The code of this very configuration at this second; for a moment after a change there is neither code nor error. */
export function useTotpCode(config: TotpConfig) {
  const now = useSecondHand();
  const [result, setResult] = useState<TotpCodeResult>();
  useEffect(() => {
    const run = new AbortController();
    computeTotp(config, now)
      .then(
        (code) => ({code}),
        (failure) => ({error: totpErrorMessage(failure)}),
      )
      .then((outcome) => run.signal.aborted || setResult({config, ...outcome}));
    return () => run.abort();
  }, [config, now]);
  const shown = result?.config === config ? result : undefined;
  return {code: shown?.code, error: shown?.error, seconds: secondsLeft(config.period, now)};
}

/** Moves on the clock's whole seconds, so that a code turns over on the very edge of its period. */
function useSecondHand() {
  const [now, setNow] = useState(Date.now);
  useEffect(
    () =>
      watchClock((time) => {
        setNow(time);
        return 1000 - (time % 1000);
      }),
    [],
  );
  return now;
}
