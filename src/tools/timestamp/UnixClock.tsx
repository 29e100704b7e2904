import {useEffect, useState} from 'react';
import texts from '#texts/tools/timestamp';
import {toSeconds, writeLocalTime} from './timestamp.ts';

/** Has no value before its first tick, so the delivered page carries no time. */
export function UnixClock() {
  const [seconds, setSeconds] = useState<number>();
  useEffect(() => {
    const timer = setInterval(() => setSeconds(toSeconds(Date.now())), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <div className="result-card result-figure">
      <span className="field-label">{texts.clock.label}</span>
      <strong>{seconds ?? '—'}</strong>
      <span>{seconds === undefined ? texts.clock.waiting : writeLocalTime(seconds)}</span>
    </div>
  );
}
