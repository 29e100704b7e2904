/** As a share of the operands: a double has 16 digits, and a few steps of arithmetic blur the last ones. */
const ROUNDING_ERROR = 1e-13;

/** `a` − `b`, but 0 where they differ by binary rounding alone, which a result would show as "3.55e-15". */
export const difference = (a: number, b: number) => (Math.abs((a - b) / a) < ROUNDING_ERROR ? 0 : a - b);
