import {afterAll, beforeAll, describe, expect, test, vi} from 'vitest';
import {parseDate} from './parse-date.ts';

afterAll(() => vi.unstubAllEnvs());

const zones = ['UTC', 'Europe/Berlin', 'America/New_York'];

/** The seconds in each of the zones, as `TZ=… date -d … +%s` gives them. */
const localTimes: [string, ...number[]][] = [
  ['2026-01-15 18:00:00', 1768500000, 1768496400, 1768518000],
  ['2026-07-15T18:00', 1784138400, 1784131200, 1784152800],
  // The first hour of summer time in Berlin
  ['2026-03-29 03:00:00', 1774753200, 1774746000, 1774767600],
  ['0000-02-29 12:00:00', -62162078400, -62162081608, -62162060638],
  ['0099-12-31 23:59:59', -59011459201, -59011462409, -59011441439],
];

describe.each(zones)('on a device in %s', (zone) => {
  beforeAll(() => void vi.stubEnv('TZ', zone));

  test.each(localTimes)('%s is local time', (text, ...seconds) =>
    expect(parseDate(text)).toBe(seconds[zones.indexOf(zone)]! * 1000),
  );

  test.each([
    ['2026', 1767225600000],
    ['2026-02', 1769904000000],
    ['2026-01-15', 1768435200000],
    ['2000-02-29', 951782400000],
    ['0001-01-01', -62135596800000],
    ['2026-01-15T17:00:00Z', 1768496400000],
    ['2026-01-15T22:30+05:30', 1768496400000],
    ['2026-01-15 16:30:00-00:30', 1768496400000],
    ['Thu, 15 Jan 2026 17:00:00 GMT', 1768496400000],
    ['1969-12-31T23:59:59.5Z', -500],
    ['1970-01-01T00:00:00.123999Z', 123],
    ['+275760-09-13T01:00+01:00', 8.64e15],
  ])('%s names its zone or is UTC', (text, time) => expect(parseDate(text)).toBe(time));
});

test.each([-8.64e15, -62198755200000, -61000000000000, 0, 1e15, 8.64e15])('both writings of %i come back', (time) => {
  expect(parseDate(new Date(time).toISOString())).toBe(time);
  expect(parseDate(new Date(time).toUTCString())).toBe(time);
});

test.each([
  ['no known form', ['abc 1', '1', '01/02/2026', '2026-01-15 18', '2026-01-15x', 'Thu, 15 Foo 2026 17:00:00 GMT']],
  ['no such day', ['2026-13-01', '2026-00-01', '2026-01-00', '2026-02-30', '1900-02-29', '2026-04-31', '-000000']],
  ['no such time', ['2026-01-15 25:00', '2026-01-15 18:60', '2026-01-15 18:00:60', '2026-01-15T18:00+01:60']],
  ['out of range', ['+275760-09-13T00:00:00.001Z', '-271821-04-19T23:59:59.999Z', '+999999-01-01 00:00']],
])('refuses %s', (_, texts) => expect(texts.filter((text) => parseDate(text) !== undefined)).toEqual([]));
