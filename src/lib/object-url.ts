/** An address that shows the blob, and is revoked when the signal fires. */
export function objectUrlUntil(signal: AbortSignal, blob: Blob) {
  signal.throwIfAborted();
  const url = URL.createObjectURL(blob);
  signal.addEventListener('abort', () => URL.revokeObjectURL(url));
  return url;
}
