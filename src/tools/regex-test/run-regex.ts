/** Each search has a worker of its own: ending that worker is the only way to stop a pattern that backtracks for ever. */
import {type RegexWorkerReply, type RegexWorkerRequest, regexWorkerScript} from './regex-worker-script.ts';

const START_LIMIT_MS = 5000;

/**
 * Rejects with REGEX_TIMEOUT, REGEX_FAILED, or the engine's words for what is wrong with the pattern. The time limit is
 * the search's alone: on a busy device the worker's start can take all of it, and a harmless pattern would be blamed.
 */
export async function runRegexInWorker(pattern: string, flags: string, text: string, timeLimitMs = 250) {
  const worker = startWorker();
  try {
    await nextMessage(worker, START_LIMIT_MS, 'REGEX_FAILED');
    const deadline = performance.now() + timeLimitMs;
    worker.postMessage({pattern, flags, text} satisfies RegexWorkerRequest);
    const reply = await nextMessage<RegexWorkerReply>(worker, timeLimitMs, 'REGEX_TIMEOUT');
    if ('error' in reply) throw new Error(reply.error);
    // WebKit gives a long search up and answers "no match"; on a busy page that answer can overtake the timer.
    if (performance.now() > deadline) throw new Error('REGEX_TIMEOUT');
    return reply.matches;
  } finally {
    worker.terminate();
  }
}

function nextMessage<Message>(worker: Worker, limitMs: number, lateCode: string) {
  let limit: ReturnType<typeof setTimeout>;
  return new Promise<Message>((resolve, reject) => {
    limit = setTimeout(() => reject(new Error(lateCode)), limitMs);
    worker.onerror = () => reject(new Error('REGEX_FAILED'));
    worker.onmessage = ({data}) => resolve(data);
  }).finally(() => clearTimeout(limit));
}

function startWorker() {
  const address = URL.createObjectURL(new Blob([regexWorkerScript], {type: 'text/javascript'}));
  try {
    return new Worker(address);
  } finally {
    URL.revokeObjectURL(address);
  }
}
