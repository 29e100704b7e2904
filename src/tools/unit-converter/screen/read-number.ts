/**
 * Numbers as people write and copy them: "1.234,5", "$191,061.62", "1 234,5 kg".
 *
 * A lone 1.234 is a thousand to one and hardly more than one to another. The page's language settles it, except for a
 * bare number where the browser writes the other sign: that may come from one of its own fields.
 */

type Sign = '.' | ',';
type DecimalSigns = {page: Sign; browser: Sign};

/** Without a language: the browser's own. `navigator.language` may be no valid tag, such as "C". */
const decimalSign = (language?: string): Sign => ((1.5).toLocaleString(language).includes(',') ? ',' : '.');

export const decimalSigns = (): DecimalSigns => ({
  page: decimalSign(document.documentElement.lang),
  browser: decimalSign(),
});

const SCIENTIFIC = /(?<![\d.,])[-+]?\d+(\.\d+)?e[-+]?\d+/i;
const NUMBER = /[.,]?\d+(?:[.,'’\s]\d+)*/g;
const ONE_GROUP = /^[1-9]\d{0,2}[.,]\d{3}$/;
const GROUPS = /^\d{1,3}(\D)(?:\d{2,3}\1)*\d{3}$/; // in India all but the last have two digits

/** The one number in `text`, as a number field wants it; undefined if there is none, or it can't be told safely. */
export function readNumber(text: string, {page, browser}: DecimalSigns) {
  const plain = text.replace(/[！-～]/g, (wide) => wide.normalize('NFKC')).trim();
  const [scientific] = SCIENTIFIC.exec(plain) ?? [];
  if (scientific) return scientific;
  const [number, another] = plain.matchAll(NUMBER);
  if (!number || another) return undefined;

  const isBare = number[0] === plain.replace(/^[-+−]/, '');
  if (isBare && page !== browser && ONE_GROUP.test(plain) && !plain.includes(page)) return undefined;

  const [whole, fraction] = splitAtDecimalSign(number[0], page);
  const digits = GROUPS.test(whole) ? whole.replace(/\D/g, '') : whole;
  if (/\D/.test(digits)) return undefined;
  const isNegative = /[-−][^\w\s]?$/.test(plain.slice(0, number.index));
  return `${isNegative ? '-' : ''}${digits || '0'}${fraction && `.${fraction}`}`;
}

/** The last point or comma is the decimal sign, unless it can only group, or the page's language groups with it. */
function splitAtDecimalSign(number: string, page: Sign): [whole: string, fraction: string] {
  const [, whole = '', sign = '', fraction = ''] = /^(.*)([.,])(\d*)$/.exec(number) ?? [];
  const isGrouping = whole.includes(sign) || (sign !== page && ONE_GROUP.test(number));
  return !sign || isGrouping ? [number, ''] : [whole, fraction];
}
