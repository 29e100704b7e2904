/**
 * Storage that may refuse: switched off, full or blocked by the browser.
 * Reading then gives nothing and writing answers false, so that no screen fails over it.
 */
function guardedStorage(open: () => Storage) {
  const attempt = <T>(use: (storage: Storage) => T, refused: T) => {
    try {
      return use(open());
    } catch {
      return refused;
    }
  };
  const change = (use: (storage: Storage) => void) =>
    attempt((storage) => {
      use(storage);
      return true;
    }, false);
  return {
    read: (key: string) => attempt<string | null>((storage) => storage.getItem(key), null),
    write: (key: string, value: string) => change((storage) => storage.setItem(key, value)),
    remove: (key: string) => change((storage) => storage.removeItem(key)),
  };
}

/** Outlives the visit and is shared by all languages. */
export const deviceStorage = guardedStorage(() => localStorage);

/** Ends with the tab. */
export const tabStorage = guardedStorage(() => sessionStorage);
