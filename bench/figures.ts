/** Figures are printed beside their goals and never fail a run: they depend on the machine. */
import type {Page} from '@playwright/test';

type Goal = {atMost: number} | {atLeast: number};

export function report(name: string, value: number, unit: string, goal?: Goal) {
  const figure = `${name}: ${Number(value.toPrecision(3))} ${unit}`;
  console.log(goal ? `${figure} (${verdict(value, goal)})` : figure);
}

function verdict(value: number, goal: Goal) {
  const [wording, isMet] =
    'atMost' in goal
      ? [`at most ${goal.atMost}`, value <= goal.atMost]
      : [`at least ${goal.atLeast}`, value >= goal.atLeast];
  return `${wording}: ${isMet ? 'met' : 'MISSED'}`;
}

export const median = (values: readonly number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;

/** Makes the page's thread as slow as a phone's. */
export async function slowDown(page: Page, rate: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate});
}
