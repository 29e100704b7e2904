import type {UnitConverterLocalization} from './localization.ts';

const acronyms =
  /^(mw|mwh|kw|kwh|kva|gb|tb|mb|mib|ppi|dpi|rpm|ach|cop|pue|cue|wue|it|rf|sla|raid|css|pcm|btu|mpg|va)$/i;

const ownSpellings = new Map([
  ['Mah', 'mAh'],
  ['Kvar', 'kvar'],
  ['Dcie', 'DCiE'],
  ['Co2', 'CO₂'],
]);

function spell(word: string) {
  if (acronyms.test(word)) return word.toUpperCase();
  return ownSpellings.get(word) ?? word.charAt(0).toUpperCase() + word.slice(1);
}

/** The last resort for a label: the id's own entry, or else its words, "itLoadMw" as "IT Load MW". */
export const humanizeConverterId = ({idLabels}: UnitConverterLocalization, id: string) =>
  idLabels[id] ??
  id
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/[-_]/g, ' ')
    .replace(/[A-Za-z\d]+/g, spell);
