import {afterEach, expect, test, vi} from 'vitest';
import {generatePasswords, PASSWORD_CLASSES, type PasswordClasses} from './passwords.ts';

afterEach(() => vi.restoreAllMocks());

const small = 'abcdefghijklmnopqrstuvwxyz';
const capital = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

test.each([
  ['lowercase uppercase numbers symbols', 'common', `${small}${capital}0123456789!@#$%^&*()_+-=`],
  ['uppercase symbols', 'extended', `${capital}!@#$%^&*()_+-=[]{}|;:,.<>?`],
  ['numbers', 'extended', '0123456789'],
  ['', 'common', small],
] as const)('the secure random values walk through the pool of %j with the %s symbols', (chosen, symbolSet, pool) => {
  const start = pool.length * 40_000_000; // far beyond what a narrower value could hold
  const random = vi
    .spyOn(crypto, 'getRandomValues')
    .mockImplementation((values) => (values as Uint32Array).map((_, index) => start + index) as never);
  const classes = Object.fromEntries(PASSWORD_CLASSES.map((name) => [name, chosen.includes(name)])) as PasswordClasses;

  const passwords = generatePasswords({length: 20, classes, symbolSet});
  expect(passwords).toEqual(pool.repeat(10).slice(0, 100).match(/.{20}/g));
  expect(random).toHaveBeenCalledOnce();
});
