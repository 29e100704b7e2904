/** Numbers and durations as the converter writes them. The summaries are source texts, so theirs are Chinese. */
import type {ScenarioOutput} from './scenario.ts';

export const SOURCE_TAG = 'zh-CN';

// Engines disagree on whether 1234 is grouped in Spanish, Italian and Portuguese, unless they are told.
// Adding 0 takes the sign off a negative zero, which a field holds on the way to "-0.5".
const formatDecimal = (tag: string, value: number, digits: number) =>
  (value + 0).toLocaleString(tag, {maximumFractionDigits: digits, useGrouping: 'always'});

/** What is smaller is written as 1.5e-7, and has its figures so. */
const SMALLEST_DECIMAL = 1e-6;

/** In a language's own form, with at most `digits` fraction digits; the very large and the very small as 1.5e+12. */
export function formatNumber(tag: string, value: number, digits = 6) {
  if (!Number.isFinite(value)) return '—';
  const size = Math.abs(value);
  if (size !== 0 && (size >= 1e12 || size < SMALLEST_DECIMAL)) return value.toExponential(Math.min(digits, 6));
  return formatDecimal(tag, value, digits);
}

/** `digits`, or as many as leave a small quantity three figures: with 4, the 0.00005 C of a capacitor would read 0. */
export function digitsToShow(value: number, digits = 6) {
  const size = Math.abs(value);
  return size < SMALLEST_DECIMAL ? digits : Math.max(digits, 2 - Math.floor(Math.log10(size)));
}

/** Counts and whatever else is asked for with few digits are rounded on purpose. */
const isRounded = ({unit, digits}: ScenarioOutput) => digits < 4 || /[%$元]/.test(unit);

/** An output's number with its unit. The dollar sign alone goes in front. */
export function formatQuantity(tag: string, output: ScenarioOutput) {
  const {value, unit, digits} = output;
  const number = formatNumber(tag, value, isRounded(output) ? digits : digitsToShow(value, digits));
  if (unit === '$') return `$${number}`;
  return unit ? `${number} ${unit}` : number;
}

export const formatSummaryNumber = (value: number, digits = digitsToShow(value)) =>
  formatNumber(SOURCE_TAG, value, digits);

export function formatSummaryDecimal(value: number, digits = digitsToShow(value, 4)) {
  const isTiny = Math.abs(value) < SMALLEST_DECIMAL && digits >= 4;
  return (isTiny ? formatNumber : formatDecimal)(SOURCE_TAG, value, digits);
}

export type DurationUnit = 'day' | 'hour' | 'minute' | 'second';

/** A second or more, as its three largest parts that are not zero. What is left over is dropped, not carried. */
export function formatDuration(seconds: number, formatPart: (count: number, unit: DurationUnit) => string) {
  const whole = Math.round(seconds);
  const parts: [number, DurationUnit][] = [
    [Math.floor(whole / 86400), 'day'],
    [Math.floor((whole % 86400) / 3600), 'hour'],
    [Math.floor((whole % 3600) / 60), 'minute'],
    [whole % 60, 'second'],
  ];
  return parts
    .filter(([count]) => count > 0)
    .slice(0, 3)
    .map(([count, unit]) => formatPart(count, unit))
    .join(' ');
}

const durationWords = {day: '天', hour: '小时', minute: '分钟', second: '秒'};

export function formatDurationText(seconds: number) {
  if (!Number.isFinite(seconds) || seconds < 0) return '—';
  if (seconds < 1) return `${formatSummaryNumber(1000 * seconds, 2)} 毫秒`;
  return formatDuration(seconds, (count, unit) => `${count} ${durationWords[unit]}`);
}

/** Minutes as a runner reads them: 4.5 is "4:30". */
export function formatPace(minutes: number) {
  const seconds = Math.round(60 * minutes);
  if (!Number.isFinite(seconds)) return '—';
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
