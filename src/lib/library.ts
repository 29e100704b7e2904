/**
 * Whatever a page fetches only when it is needed comes through here. Firefox keeps a failed import with its address for
 * as long as the document lives, so after a failure the files are asked for under other addresses.
 */

declare global {
  /** The build puts it behind the file's name in every import that comes on demand. */
  var importQuery: string | undefined;
}

let failures = 0;

/** Gives a function that loads the module once, and rejects with LIBRARY_FAILED as often as it doesn't come. */
export function library<Module>(load: () => Promise<Module>) {
  let arrival: Promise<Module> | undefined;
  return () => {
    arrival ??= load().catch((cause) => {
      arrival = undefined;
      globalThis.importQuery = `?${++failures}`;
      throw new Error('LIBRARY_FAILED', {cause});
    });
    return arrival;
  };
}
