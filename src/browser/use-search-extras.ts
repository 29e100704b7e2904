import {useEffect, useState} from 'react';
import {buildLocale} from '../lib/locales.ts';
import type {ToolSearchExtras} from './tool-search.ts';

let loaded: ToolSearchExtras | undefined;

async function load() {
  const response = await fetch(`/${buildLocale}/search.json`);
  loaded = await response.json();
  return loaded;
}

/**
 * What the tools add for the search. Without it, tools are found by their names, but it can't be said that nothing
 * matches: it is undefined until it has arrived, and after a failure it is asked for again as soon as somebody types.
 */
export function useSearchExtras() {
  const [extras, setExtras] = useState(loaded);
  useEffect(() => {
    if (loaded) return setExtras(loaded);
    const left = new AbortController();
    const askAgain = () => !left.signal.aborted && addEventListener('input', ask, {once: true, signal: left.signal});
    const ask = () => load().then(setExtras, askAgain);
    ask();
    return () => left.abort();
  }, []);
  return extras;
}
