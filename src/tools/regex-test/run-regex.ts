/** Each search has a worker of its own: ending that worker is the only way to stop a pattern that backtracks for ever. */
import {
  type RegexMatch,
  type RegexWorkerReply,
  type RegexWorkerRequest,
  regexWorkerScript,
} from './regex-worker-script.ts';

/** Rejects with REGEX_TIMEOUT, REGEX_FAILED, or the engine's words for what is wrong with the pattern. */
export async function runRegexInWorker(pattern: string, flags: string, text: string, timeLimitMs = 250) {
  const worker = startWorker();
  const deadline = performance.now() + timeLimitMs;
  let limit: ReturnType<typeof setTimeout> | undefined;
  try {
    return await new Promise<RegexMatch[]>((resolve, reject) => {
      const fail = (message: string) => reject(new Error(message));
      limit = setTimeout(() => fail('REGEX_TIMEOUT'), timeLimitMs);
      worker.onerror = () => fail('REGEX_FAILED');
      worker.onmessage = ({data: reply}: MessageEvent<RegexWorkerReply>) => {
        if ('error' in reply) fail(reply.error);
        // WebKit gives a long search up and answers "no match"; on a busy page that answer can overtake the timer.
        else if (performance.now() > deadline) fail('REGEX_TIMEOUT');
        else resolve(reply.matches);
      };
      worker.postMessage({pattern, flags, text} satisfies RegexWorkerRequest);
    });
  } finally {
    clearTimeout(limit);
    worker.terminate();
  }
}

function startWorker() {
  const address = URL.createObjectURL(new Blob([regexWorkerScript], {type: 'text/javascript'}));
  try {
    return new Worker(address);
  } finally {
    URL.revokeObjectURL(address);
  }
}
