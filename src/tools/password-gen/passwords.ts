/** Random passwords. Each character is drawn from the whole pool by itself, so a chosen class may be missing from one. */

export const PASSWORD_CLASSES = ['lowercase', 'uppercase', 'numbers', 'symbols'] as const;

export const SYMBOL_SETS = {common: '!@#$%^&*()_+-=', extended: '!@#$%^&*()_+-=[]{}|;:,.<>?'};

export type PasswordClasses = Record<(typeof PASSWORD_CLASSES)[number], boolean>;
export type SymbolSet = keyof typeof SYMBOL_SETS;
export type PasswordSettings = {length: number; classes: PasswordClasses; symbolSet: SymbolSet};

const BATCH_SIZE = 5;
const LETTERS = 'abcdefghijklmnopqrstuvwxyz';

export function generatePasswords({length, classes, symbolSet}: PasswordSettings) {
  const pool = buildPool(classes, symbolSet);
  const values = crypto.getRandomValues(new Uint32Array(BATCH_SIZE * length));
  // The remainder of a 32-bit value favours the pool's first characters by one in 48 million at most.
  const characters = Array.from(values, (value) => pool[value % pool.length]).join('');
  return Array.from({length: BATCH_SIZE}, (_, index) => characters.slice(index * length, (index + 1) * length));
}

/** With no class chosen, the small letters stand in. */
function buildPool(classes: PasswordClasses, symbolSet: SymbolSet) {
  const members = {
    lowercase: LETTERS,
    uppercase: LETTERS.toUpperCase(),
    numbers: '0123456789',
    symbols: SYMBOL_SETS[symbolSet],
  };
  return PASSWORD_CLASSES.map((name) => (classes[name] ? members[name] : '')).join('') || LETTERS;
}
