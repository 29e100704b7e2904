/**
 * Rounding for things that are bought or billed whole. In binary, 2.1 ÷ 0.3 is 7.000000000000001, and nobody should
 * buy an eighth module for that: what lies this close to a whole number is that number.
 */

const TOLERANCE = 1e-9;

function snap(count: number) {
  const nearest = Math.round(count);
  return Math.abs(count - nearest) <= TOLERANCE ? nearest : count;
}

/** How many it takes to cover `count`. */
export const countUp = (count: number) => Math.ceil(snap(count));

/** How many fit into `count`. */
export const countDown = (count: number) => Math.floor(snap(count));
