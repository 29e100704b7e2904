/**
 * Writes a yuan amount in the capital numerals of receipts and invoices. It never passes through a floating-point
 * number, which holds neither 16 digits nor the half fen of 1.005.
 */

export type RmbCapital = {amount: string} | {error: 'invalid' | 'tooLarge'};

const CAPITALS = '零壹贰叁肆伍陆柒捌玖';
const PLACE_UNITS = ['', '拾', '佰', '仟'];
const GROUP_UNITS = ['', '万', '亿', '万亿'];
const MAX_YUAN_DIGITS = PLACE_UNITS.length * GROUP_UNITS.length;

export function toRmbCapital(text: string): RmbCapital {
  const decimal = text.trim();
  if (!/^(\d+(\.\d*)?|\.\d+)$/.test(decimal)) return {error: 'invalid'};
  const fen = roundToFen(decimal);
  const yuan = String(fen / 100n);
  if (yuan.length > MAX_YUAN_DIGITS) return {error: 'tooLarge'};
  return {amount: withCurrency(integerWords(yuan), Number(fen % 100n))};
}

/** Half a fen is rounded up. */
function roundToFen(decimal: string) {
  const [whole, fraction = ''] = decimal.split('.');
  const thousandths = BigInt(whole + fraction.padEnd(3, '0').slice(0, 3));
  return (thousandths + 5n) / 10n;
}

/** Empty for zero. */
function integerWords(digits: string) {
  const groups = digits.split(/(?=(?:\d{4})+$)/);
  const words = groups.map((group, index) =>
    Number(group) ? groupWords(group) + GROUP_UNITS[groups.length - 1 - index] : '零',
  );
  return tidyZeros(words.join(''));
}

function groupWords(group: string) {
  const words = [...group].map((digit, index) =>
    digit === '0' ? '零' : capital(Number(digit)) + PLACE_UNITS[group.length - 1 - index],
  );
  return tidyZeros(words.join(''));
}

/** A run of zeros is written once, and not at all at the end of a group or of the number. */
const tidyZeros = (words: string) => words.replace(/零+/g, '零').replace(/零$/, '');

const capital = (digit: number) => CAPITALS.charAt(digit);

function withCurrency(yuanWords: string, fenCount: number) {
  if (fenCount === 0) return `${yuanWords || '零'}元整`;
  const jiao = Math.floor(fenCount / 10);
  const fen = fenCount % 10;
  const zeroBeforeFen = yuanWords && '零';
  return [
    yuanWords && `${yuanWords}元`,
    jiao ? `${capital(jiao)}角` : zeroBeforeFen,
    fen ? `${capital(fen)}分` : '',
  ].join('');
}
