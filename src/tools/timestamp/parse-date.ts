/**
 * Reads a written date the same way in every engine. `new Date(text)` doesn't: some take "abc 1" for 2001 and
 * 30 February for a day in March, and some refuse a blank between date and time.
 *
 * Known are ISO 8601, with "T" or a blank before the time, and the HTTP form "Thu, 15 Jan 2026 17:00:00 GMT".
 * Forms such as "01/02/2026" are left out, as they mean different days in different countries.
 */

const ISO_DATE = /(?<year>\d{4}|(?!-0{6})[+-]\d{6})(?:-(?<month>\d\d)(?:-(?<day>\d\d))?)?/.source;
const TIME = /(?<hour>\d\d):(?<minute>\d\d)(?::(?<second>\d\d)(?:\.(?<fraction>\d+))?)?/.source;
const ZONE = /(?<zone>Z|[+-](?:[01]\d|2[0-3]):[0-5]\d)/.source;
const ISO_8601 = new RegExp(`^${ISO_DATE}(?:[T ]${TIME})?${ZONE}?$`);

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** RFC 7231, section 7.1.1.1, widened to every year. The weekday isn't held against the date. */
const HTTP_DATE = new RegExp(
  String.raw`^(?:Mon|Tue|Wed|Thu|Fri|Sat|Sun), (?<day>\d\d) (?<monthName>\w{3}) (?<year>-?\d{4,6}) ${TIME} (?<zone>GMT)$`,
);

/** After 400 years the Gregorian calendar repeats itself. */
const CYCLE_YEARS = 400;
const CYCLE_MS = 146_097 * 86_400_000;

type DateFields = {
  year: number;
  /** January is 1. */
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
  millisecond: number;
  /** Minutes ahead of UTC. */
  offset: number | 'local';
};

/** Milliseconds since 1970, or nothing for an unknown form, a date that doesn't exist or one beyond a `Date`'s range. */
export function parseDate(text: string) {
  const fields = readFields(text);
  if (!fields || !isOnCalendar(fields)) return undefined;
  const time = toTimeValue(fields);
  return Number.isNaN(time) ? undefined : time;
}

function readFields(text: string): DateFields | undefined {
  const found = (ISO_8601.exec(text) ?? HTTP_DATE.exec(text))?.groups;
  if (!found) return undefined;
  const {year, month = 1, monthName, day = 1, hour, minute = 0, second = 0, fraction = '', zone} = found;
  return {
    year: Number(year),
    month: monthName ? MONTHS.indexOf(monthName) + 1 : Number(month),
    day: Number(day),
    hour: Number(hour ?? 0),
    minute: Number(minute),
    second: Number(second),
    millisecond: Number(fraction.padEnd(3, '0').slice(0, 3)),
    // A date alone is midnight UTC on every device.
    offset: hour && !zone ? 'local' : readOffset(zone),
  };
}

function readOffset(zone = 'Z') {
  if (zone === 'Z' || zone === 'GMT') return 0;
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(4));
  return zone.startsWith('-') ? -minutes : minutes;
}

function isOnCalendar({year, month, day, hour, minute, second}: DateFields) {
  const isLeapYear = year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);
  const daysInMonth = [31, isLeapYear ? 29 : 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31][month - 1] ?? 0;
  return day >= 1 && day <= daysInMonth && hour < 24 && minute < 60 && second < 60;
}

function toTimeValue(fields: DateFields): number {
  const {year, month, day, hour, minute, second, millisecond, offset} = fields;
  // `Date` would take these years for 1900 to 1999.
  if (year >= 0 && year < 100) return toTimeValue({...fields, year: year + CYCLE_YEARS}) - CYCLE_MS;
  return offset === 'local'
    ? new Date(year, month - 1, day, hour, minute, second, millisecond).getTime()
    : Date.UTC(year, month - 1, day, hour, minute - offset, second, millisecond);
}
