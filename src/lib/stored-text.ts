import {useCallback, useSyncExternalStore} from 'react';
import {deviceStorage} from './storage.ts';

/** Writes a stored text and tells the screens of this document; other documents hear of it from the browser. */
export function writeStoredText(key: string, text: string) {
  const written = deviceStorage.write(key, text);
  window.dispatchEvent(new Event(`${key}-change`));
  return written;
}

/**
 * Follows a stored text, whichever document changes it.
 * Undefined while the page is as delivered, which knows nothing of the device; null when nothing is stored.
 */
export function useStoredText(key: string) {
  const subscribe = useCallback(
    (changed: () => void) => {
      window.addEventListener('storage', changed);
      window.addEventListener(`${key}-change`, changed);
      return () => {
        window.removeEventListener('storage', changed);
        window.removeEventListener(`${key}-change`, changed);
      };
    },
    [key],
  );
  return useSyncExternalStore<string | null | undefined>(
    subscribe,
    () => deviceStorage.read(key),
    () => undefined,
  );
}

/** The texts in a stored JSON array; anything else in it, or in its place, counts as nothing. */
export function parseStoredList(raw: string | null | undefined): string[] {
  try {
    const list: unknown = JSON.parse(raw || '[]');
    return Array.isArray(list) ? list.filter((item) => typeof item === 'string') : [];
  } catch {
    return [];
  }
}
