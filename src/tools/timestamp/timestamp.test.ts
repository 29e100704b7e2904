import {expect, test} from 'vitest';
import {dateToTimestamp, timestampToDate} from './timestamp.ts';

test.each([
  [' 1768496400.9', 'Thu, 15 Jan 2026 17:00:00 GMT', '2026-01-15T17:00:00.000Z'],
  ['1768496400923', 'Thu, 15 Jan 2026 17:00:00 GMT', '2026-01-15T17:00:00.000Z'],
  ['1000000000000', 'Fri, 27 Sep 33658 01:46:40 GMT', '+033658-09-27T01:46:40.000Z'],
  ['1000000000001', 'Sun, 09 Sep 2001 01:46:40 GMT', '2001-09-09T01:46:40.000Z'],
  ['8640000000000999', 'Sat, 13 Sep 275760 00:00:00 GMT', '+275760-09-13T00:00:00.000Z'],
  ['-8640000000000', 'Tue, 20 Apr -271821 00:00:00 GMT', '-271821-04-20T00:00:00.000Z'],
  ['-62198755200', 'Fri, 01 Jan -0001 00:00:00 GMT', '-000001-01-01T00:00:00.000Z'],
  ['+1.7e9', 'Thu, 01 Jan 1970 00:00:01 GMT', '1970-01-01T00:00:01.000Z'],
  ['0x1A', 'Thu, 01 Jan 1970 00:00:00 GMT', '1970-01-01T00:00:00.000Z'],
])('%j is %s', (text, utc, iso) =>
  expect(timestampToDate(text)).toEqual([
    `Local time: ${new Date(iso).toLocaleString('en')}`,
    `UTC: ${utc}`,
    `ISO 8601: ${iso}`,
  ]),
);

test.each(['abc', '- 5', '8640000000001000', '-8640000000001'])('%j is no timestamp', (text) =>
  expect(timestampToDate(text)).toBeUndefined(),
);

test.each([
  [' 1969-12-31T23:59:59.500Z\u00A0', -1, -500],
  ['1970', 0, 0],
])('%j is second %i', (text, seconds, milliseconds) =>
  expect(dateToTimestamp(text)).toEqual([`Seconds: ${seconds}`, `Milliseconds: ${milliseconds}`]),
);
