/** Shared functions fail with an upper-case code as their message; the form that called them words it for the user. */
export const errorCode = (failure: unknown) => (failure instanceof Error ? failure.message : '');

/** The user dismissed a sheet, or a signal fired. */
export const isAbortError = (failure: unknown) => failure instanceof Error && failure.name === 'AbortError';
