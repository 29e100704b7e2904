/** Both directions of the converter. Each gives the lines of its result, or nothing for a text that it can't read. */
import texts from '#texts/tools/timestamp';
import {buildTag} from '../../lib/locales.ts';
import {parseDate} from './parse-date.ts';

/** Larger numbers are milliseconds: as such they lie after September 2001, as seconds after the year 33658. */
const MILLISECOND_THRESHOLD = 1e12;

export const toSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

/** In the build's language and the device's time zone. */
export const writeLocalTime = (seconds: number) => new Date(seconds * 1000).toLocaleString(buildTag);

/** Only the leading whole number counts, and milliseconds are dropped. */
export function timestampToDate(text: string) {
  const number = Number.parseInt(text, 10);
  const seconds = number > MILLISECOND_THRESHOLD ? toSeconds(number) : number;
  const date = new Date(seconds * 1000);
  if (Number.isNaN(date.getTime())) return undefined;
  return [
    `${texts.toDate.localTime}: ${writeLocalTime(seconds)}`,
    `UTC: ${date.toUTCString()}`,
    `ISO 8601: ${date.toISOString()}`,
  ];
}

export function dateToTimestamp(text: string) {
  const time = parseDate(text.trim());
  if (time === undefined) return undefined;
  return [`${texts.toTimestamp.seconds}: ${toSeconds(time)}`, `${texts.toTimestamp.milliseconds}: ${time}`];
}
