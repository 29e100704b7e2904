/** Whole numbers of any length and sign in four bases. There are no fractions and no digit separators. */

export const bases = [2, 8, 10, 16] as const;
export type Base = (typeof bases)[number];

/** The prefixes are optional in the input, and they are what tells `BigInt` the base. */
const notations: Record<Base, {prefix: string; digits: RegExp}> = {
  2: {prefix: '0b', digits: /^[01]+$/},
  8: {prefix: '0o', digits: /^[0-7]+$/},
  10: {prefix: '', digits: /^[0-9]+$/},
  16: {prefix: '0x', digits: /^[0-9a-f]+$/},
};

export function convertBase(input: string, source: Base): Record<Base, string> | 'invalid' {
  const {prefix, digits} = notations[source];
  const text = input.trim().toLowerCase();
  const unsigned = text.replace(/^[+-]/, '');
  const bare = unsigned.startsWith(prefix) ? unsigned.slice(prefix.length) : unsigned;
  if (!digits.test(bare)) return 'invalid';

  const magnitude = BigInt(prefix + bare);
  const value = text.startsWith('-') ? -magnitude : magnitude;
  return {2: value.toString(2), 8: value.toString(8), 10: value.toString(10), 16: value.toString(16).toUpperCase()};
}
