import {expect, test} from 'vitest';
import {decodeJwt} from './jwt.ts';

const segment = (json: string) => Buffer.from(json).toString('base64url');
const withPayload = (json: string) => `e30.${segment(json)}.`;

test('shows the three parts, with every number at its value', () => {
  const payload = '\uFEFF{"name":"Jörg ???>>>","id":12345678901234567890,"n":1E3}';
  expect(decodeJwt(`\u00A0${segment('{"alg":"none"}')}.${segment(payload)}.a-_b\n`)).toEqual({
    header: '{\n  "alg": "none"\n}',
    payload: '{\n  "name": "Jörg ???>>>",\n  "id": 12345678901234567890,\n  "n": 1000\n}',
    signature: 'a-_b',
    expired: undefined,
  });
});

test.each([
  ['0', true],
  ['1700000000.5', true],
  ['1700000000.501', false],
  ['1e400', false],
  ['-1e400', true],
  ['"1"', undefined],
  ['null', undefined],
])('an exp of %s means expired: %s', (exp, expired) =>
  expect(decodeJwt(withPayload(`{"exp":${exp}}`), 1_700_000_000_500)).toMatchObject({expired}),
);

test.each([
  ['two segments', 'e30.e30'],
  ['four segments', 'e30.e30..'],
  ['padding', 'e30=.e30.'],
  ['the standard alphabet in the signature', 'e30.e30.a+b/'],
  ['a character left over', 'e30.e30.abcde'],
  ['a line break inside', 'e30.\ne30.'],
  ['an empty header', '.e30.'],
  ['a list', withPayload('[]')],
  ['a huge number', withPayload('1e400')],
  ['no JSON', withPayload('{"a":1,}')],
  ['no UTF-8', `e30.${Buffer.from('{"a":"\xff"}', 'latin1').toString('base64url')}.`],
])('refuses %s', (_, token) => expect(decodeJwt(token)).toBeUndefined());
