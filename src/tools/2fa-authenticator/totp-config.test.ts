import {expect, test} from 'vitest';
import {parseTotpConfig} from './totp-config.ts';

const secret = 'JBSWY3DPEHPK3PXP';
const manual = {algorithm: 'SHA256', digits: 8, period: 60} as const;
const uri = (path: string, query = '') => `otpauth://totp${path}?secret=${secret}${query}`;

test.each([
  ['\n jbsw y3dp\u00a0ehpk-3pxp== \n', {}],
  [uri(''), {}],
  [` OTPAUTH://TOTP//x?sec\nret=jbsw+y3dp%20ehpk3pxp%3D&secret=other#&digits=6`, {label: 'x'}],
  [uri('/ACME%20Co%3A%20a+b:c'), {label: 'a+b:c', issuer: 'ACME Co'}],
  [uri('/ACME:山田', '&issuer=+Other+Co'), {label: '山田', issuer: 'Other Co'}],
  [uri('/ACME:alice', '&issuer='), {label: 'alice'}],
  [uri('/:alice'), {label: ':alice'}],
  [uri('/ACME:'), {label: 'ACME', issuer: 'ACME'}],
  [uri('/', '&issuer=ACME'), {issuer: 'ACME'}],
  [uri('', '&algorithm=sha-1&digits=06&period=120'), {algorithm: 'SHA1', digits: 6, period: 120}],
  [uri('', '&period=15&Digits=6'), {period: 15}],
])('%j is read', (input, differences) => {
  expect(parseTotpConfig(input, manual)).toEqual({secret, label: '2FA', issuer: '', ...manual, ...differences});
});

test.each([
  ['JBSWY3D=', 'SECRET_TOO_SHORT'],
  ['!?!', 'SECRET_TOO_SHORT'],
  ['otpauth://totp/%zz', 'SECRET_TOO_SHORT'],
  ['JBSW=Y3DP', 'INVALID_BASE32'],
  ['JBSWY3D1', 'INVALID_BASE32'],
  ['otpauth://hotp/x?secret=A', 'TOTP_ONLY'],
  [`otpauth:///x?secret=${secret}`, 'TOTP_ONLY'],
  [uri(' x'), 'INVALID_URI'],
  [uri('/%zz', '&digits=7'), 'INVALID_URI'],
  [uri('', '&algorithm=MD5&period=1&digits=7'), 'UNSUPPORTED_DIGITS'],
  [uri('', '&digits='), 'UNSUPPORTED_DIGITS'],
  [uri('', '&algorithm=MD5&period=14'), 'INVALID_PERIOD'],
  [uri('', '&period=121'), 'INVALID_PERIOD'],
  [uri('', '&period=30.5'), 'INVALID_PERIOD'],
  [uri('', '&algorithm=SHA384'), 'UNSUPPORTED_ALGORITHM'],
  [uri('', '&algorithm='), 'UNSUPPORTED_ALGORITHM'],
])('%j is refused with %s', (input, code) => expect(() => parseTotpConfig(input, manual)).toThrow(code));
