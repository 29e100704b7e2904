import {expect, test} from 'vitest';
import {computeTotp, type TotpAlgorithm} from './totp.ts';

// "1234567890", repeated to the length of each hash.
const TEN_BYTES = 'GEZDGNBVGY3TQOJQ';
const secrets = {
  SHA1: TEN_BYTES.repeat(2),
  SHA256: `${TEN_BYTES.repeat(3)}GEZA`,
  SHA512: `${TEN_BYTES.repeat(6)}GEZDGNA`,
};

const codeOf = (algorithm: TotpAlgorithm, time: number, digits: 6 | 8 = 8, period = 30) =>
  computeTotp({secret: secrets[algorithm], label: '', issuer: '', algorithm, digits, period}, time);

test.each([
  [59, '94287082', '46119246', '90693936'],
  [1111111109, '07081804', '68084774', '25091201'],
  [1111111111, '14050471', '67062674', '99943326'],
  [1234567890, '89005924', '91819424', '93441116'],
  [2000000000, '69279037', '90698825', '38618901'],
  [20000000000, '65353130', '77737706', '47863826'],
])('the vectors of RFC 6238, appendix B, at second %i', async (second, ...codes) => {
  const algorithms = ['SHA1', 'SHA256', 'SHA512'] as const;
  expect(await Promise.all(algorithms.map((algorithm) => codeOf(algorithm, second * 1000)))).toEqual(codes);
});

test('a code of six digits lasts to the last millisecond of its period', async () => {
  // The first two codes of RFC 4226, appendix D.
  expect([await codeOf('SHA1', 44_999, 6, 45), await codeOf('SHA1', 45_000, 6, 45)]).toEqual(['755224', '287082']);
});
