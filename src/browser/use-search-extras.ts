import {useEffect, useState} from 'react';
import {buildLocale} from '../lib/locales.ts';
import type {ToolSearchExtras} from './tool-search.ts';

let loaded: ToolSearchExtras | undefined;

async function load() {
  const response = await fetch(`/${buildLocale}/search.json`);
  loaded = await response.json();
  return loaded;
}

/** What the tools add for the search; undefined until it has arrived. Without it, tools are still found by their names. */
export function useSearchExtras() {
  const [extras, setExtras] = useState(loaded);
  useEffect(() => {
    if (loaded) setExtras(loaded);
    else load().then(setExtras, () => setExtras({}));
  }, []);
  return extras;
}
