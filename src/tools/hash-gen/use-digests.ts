import {useEffect, useState} from 'react';
import {computeDigests, type Digest} from './digests.ts';

const TYPING_PAUSE_MS = 120;

/** All four digests of this very text, once the typing pauses; until then, and for an empty text, none. */
export function useDigests(text: string) {
  const [result, setResult] = useState<{text: string; digests: Digest[]}>();
  useEffect(() => {
    if (!text) return;
    const run = new AbortController();
    const timer = setTimeout(async () => {
      const digests = await computeDigests(text).catch(() => []);
      if (!run.signal.aborted) setResult({text, digests});
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      run.abort();
      setResult(undefined);
    };
  }, [text]);
  return result?.text === text ? result.digests : [];
}
