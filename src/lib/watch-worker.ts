/**
 * Ends a worker when it fails or the signal fires, and then rejects: with `failureCode`, or with the signal's reason.
 * Race each of the worker's answers against it, or they would be awaited for ever.
 */
export function watchWorker(worker: Worker, failureCode: string, signal: AbortSignal) {
  const ended = new Promise<never>((_, reject) => {
    worker.onerror = () => reject(new Error(failureCode));
    signal.addEventListener('abort', () => reject(signal.reason));
  });
  ended.catch(() => worker.terminate());
  return ended;
}
