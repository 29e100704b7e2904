/** The tools opened last, newest first: one list on the device for all languages. */
import {useMemo} from 'react';
import {deviceStorage} from '../lib/storage.ts';
import {parseStoredList, useStoredText, writeStoredText} from '../lib/stored-text.ts';

const KEY = 'quorvane-recent-tools';
const MOST = 8;

export function recordRecentToolVisit(slug: string) {
  const others = parseStoredList(deviceStorage.read(KEY)).filter((other) => other !== slug);
  writeStoredText(KEY, JSON.stringify([slug, ...others].slice(0, MOST)));
}

export function useRecentTools() {
  const raw = useStoredText(KEY);
  return useMemo(() => parseStoredList(raw), [raw]);
}
