import {useEffect, useState} from 'react';

export type LibraryLoad<Library> = {
  /** Undefined until it has come. */
  library: Library | undefined;
  hasFailed: boolean;
  retry: () => void;
};

/**
 * Fetches a heavy module once its page is on screen, so that the form is seen and takes typing before. `load` has to
 * stay the same function: `const loadEngine = library(() => import('./engine.ts'))`. `LibraryStatus` tells the user.
 */
export function useLibrary<Library>(load: () => Promise<Library>): LibraryLoad<Library> {
  const [loaded, setLoaded] = useState<{library: Library}>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (hasFailed) return;
    load().then(
      (library) => setLoaded({library}),
      () => setHasFailed(true),
    );
  }, [load, hasFailed]);
  return {library: loaded?.library, hasFailed, retry: () => setHasFailed(false)};
}
