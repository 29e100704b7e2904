/**
 * Numbers as people write and copy them: "1.234,5", "$191,061.62", "1 234,5 kg".
 *
 * A lone 1.234 is a thousand to one and hardly more than one to another. The page's language settles it, except for a
 * bare number where the browser writes otherwise: that may come from one of its own fields, or from a Mexican.
 */

type Signs = {
  /** Of the page's language. French groups with a space, so that a French 1.234 can't be a thousand. */
  decimal: string;
  group: string;
  /** The browser's own decimal sign. */
  browser: string;
  /** Points and commas that can't be told in a bare 1.234 or 1,234. */
  doubtful: string;
};

/** Without a language: the browser's own. `navigator.language` may be no valid tag, such as "C". */
const signsOf = (language?: string) => (12345.6).toLocaleString(language).replace(/\d/g, '');

export function numberSigns(): Signs {
  const {lang} = document.documentElement;
  const [group = '', decimal = ''] = signsOf(lang);
  const own = signsOf(); // of the decimal sign alone where no groups are written
  const browser = own.slice(-1);
  const isSameLanguage = new Intl.NumberFormat().resolvedOptions().locale.startsWith(lang.slice(0, 2));
  const doubtful = (group === browser ? group : '') + (isSameLanguage && decimal === own.slice(0, -1) ? decimal : '');
  return {decimal, group, browser, doubtful};
}

const SCIENTIFIC = /(?<![\d.,])[-+]?\d+(\.\d+)?e[-+]?\d+/i;
const NUMBER = /[.,]?\d+(?:[.,'’\s]\d+)*/g;
const ONE_GROUP = /^[1-9]\d{0,2}[.,]\d{3}$/;
const GROUPS = /^\d{1,3}([.,'’\s])(?:\d{2,3}\1)*\d{3}$/; // in India all but the last have two digits

/** The one number in `text`, as a number field wants it; undefined if there is none, or it can't be told safely. */
export function readNumber(text: string, {group, doubtful}: Signs) {
  const plain = text.replace(/[！-～]/g, (wide) => wide.normalize('NFKC')).trim();
  const [scientific] = SCIENTIFIC.exec(plain) ?? [];
  if (scientific) return scientific;
  const [number, another] = plain.matchAll(NUMBER);
  if (!number || another) return undefined;

  const isBare = number[0] === plain.replace(/^[-+−]/, '');
  if (isBare && ONE_GROUP.test(number[0]) && doubtful.includes(number[0].at(-4)!)) return undefined;

  const [whole, fraction] = splitAtDecimalSign(number[0], group);
  const digits = GROUPS.test(whole) ? whole.replace(/\D/g, '') : whole;
  if (/\D/.test(digits)) return undefined;
  const isNegative = /[-−][^\w\s]?$/.test(plain.slice(0, number.index));
  return `${isNegative ? '-' : ''}${digits || '0'}${fraction && `.${fraction}`}`;
}

/** The number in `text` once its thousands are grouped, as in the German "1.500" and "1.500,5". */
export function readGrouped(text: string, signs: Signs) {
  const [whole = '', fraction] = text.split(signs.decimal);
  return GROUPS.test(whole) && fraction !== '' ? readNumber(text, signs) : undefined;
}

/** The last point or comma is the decimal sign, unless it can only group, or the page's language groups with it. */
function splitAtDecimalSign(number: string, group: string): [whole: string, fraction: string] {
  const [, whole = '', sign = '', fraction = ''] = /^(.*)([.,])(\d*)$/.exec(number) ?? [];
  const isGrouping = whole.includes(sign) || (sign === group && ONE_GROUP.test(number));
  return !sign || isGrouping ? [number, ''] : [whole, fraction];
}
