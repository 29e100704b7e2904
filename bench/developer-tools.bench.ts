/** How long the largest results of the pattern tester and the diff hold the page. */
import type {Page} from '@playwright/test';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

const RUNS = 5;

const lines = (animal: string) =>
  Array.from(
    {length: 1000},
    (_, index) => `The quick brown fox jumps over ${animal} ${index}, and then once more.`,
  ).join('\n');

/** A tool, and what goes into its two fields. */
const cases = [
  ['5,000 matches with groups', 'regex-test', '(\\d)(\\d+)', 'tel 555-1234\n'.repeat(3800)],
  ['5,000 matches in one line', 'regex-test', '\\w+', 'wordy one '.repeat(5000)],
  ['5,000 matches with huge groups', 'regex-test', '(?=([\\s\\S]*))', 'x'.repeat(5000)],
  ['1,000 changed lines a side', 'text-diff', lines('dog'), lines('cat')],
] as const;

for (const [name, slug, ...texts] of cases) {
  test(name, async ({page}) => {
    const holds: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      await visit(page, `/en/tools/${slug}/`);
      const hold = await longestHold(page, texts);
      if (hold) holds.push(hold);
    }
    if (holds.length < RUNS) report(`${name} ran out of time in`, RUNS - holds.length, `of ${RUNS} runs`, {atMost: 0});
    if (holds.length) report(`${name} hold the page for`, median(holds), 'ms', {atMost: 200});
  });
}

/** The longest time between two frames, from the edit until the result has been drawn; none if the search was stopped. */
const longestHold = (page: Page, texts: readonly string[]) =>
  page.evaluate(async (texts) => {
    for (const [index, field] of document.querySelectorAll<HTMLInputElement>('.field-input').entries()) {
      field.setRangeText(texts[index]!);
      field.dispatchEvent(new Event('input', {bubbles: true}));
    }
    let longest = 0;
    // What the first frame finds to be in view is laid out in the second.
    for (let framesWithResult = 0; framesWithResult < 3; ) {
      const start = performance.now();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      longest = Math.max(longest, performance.now() - start);
      if (document.querySelector('.result-card')) framesWithResult++;
      if (document.querySelector('.error-notice')) return undefined;
    }
    return longest;
  }, texts);
