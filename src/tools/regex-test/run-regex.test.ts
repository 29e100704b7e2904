import {afterEach, expect, test, vi} from 'vitest';
import {runRegexInWorker} from './run-regex.ts';

const NEVER = 60_000;

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  {startMs: 1000, searchMs: 249, outcome: 'matches'},
  {startMs: 0, searchMs: 251, outcome: 'REGEX_TIMEOUT'},
  {startMs: NEVER, searchMs: 0, outcome: 'REGEX_FAILED'},
])('a start of $startMs ms and a search of $searchMs ms: $outcome', async ({startMs, searchMs, outcome}) => {
  const terminate = vi.fn();
  class SlowWorker {
    onmessage?: (event: {data: unknown}) => void;
    terminate = terminate;
    constructor() {
      setTimeout(() => this.onmessage?.({data: 'ready'}), startMs);
    }
    postMessage() {
      setTimeout(() => this.onmessage?.({data: {matches: []}}), searchMs);
    }
  }
  vi.useFakeTimers();
  vi.stubGlobal('Worker', SlowWorker);
  const run = runRegexInWorker('a', '', 'b').then(
    () => 'matches',
    ({message}) => message,
  );
  await vi.runAllTimersAsync();
  expect(await run).toBe(outcome);
  expect(terminate).toHaveBeenCalledOnce();
});
