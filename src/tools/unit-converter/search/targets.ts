/**
 * The places in the converter that the app's search can open, in the language of the build.
 *
 * The search prefers a whole word, then the query as one piece, then its words anywhere; of equals it takes the first.
 * Texts and order are made to that measure. Names stand on lines of their own, so that no query runs from one into the next.
 */
import pageTexts from '#texts/tools/unit-converter';
import texts from '#texts/tools/unit-converter/search';
import type {ToolSearchTarget} from '../../../browser/tool-search.ts';
import {fillText} from '../../../lib/fill-text.ts';
import type {UnitCategoryId, UnitId} from '../catalog/catalog.ts';
import type {UnitCategory} from '../catalog/unit.ts';
import {localizedScenarios, localizedUnitCategories} from '../l10n/converter.ts';
import {nearerUnits, popularPairs, typedSymbols, usualUnits} from './habits.ts';
import type {Texts} from './texts/en.ts';

const {everydayNames, everydayWords, pairPhrases}: Texts = texts;

const units = localizedUnitCategories.flatMap((category) =>
  category.units.map((unit) => ({...unit, id: unit.id as UnitId, category})),
);
type Unit = (typeof units)[number];

const unitOf = (id: UnitId) => units.find((unit) => unit.id === id)!;
const symbolsOf = ({id, symbol}: Unit) => [symbol, ...(typedSymbols[id] ?? [])];
const namesOf = (unit: Unit) => [...symbolsOf(unit), ...(everydayNames[unit.id] ?? [unit.label])];
const lines = (names: readonly string[]) => [...new Set(names)].join('\n');

const directedPairs = popularPairs.flatMap(([a, b]) => [
  {from: unitOf(a), to: unitOf(b)},
  {from: unitOf(b), to: unitOf(a)},
]);

const conversion = (from: Unit, to: Unit, text: string, label = `${from.label} → ${to.label}`): ToolSearchTarget => [
  'u',
  from.id,
  label,
  text,
  from.category.id,
  to.id,
];

/** Further words for a category or a calculator: those of the converter's own search, and those that people know. */
const wordsFor = (id: string) => [...(pageTexts.searchWords[id] ?? []), everydayWords[id] ?? ''];

const categoryNames = new Set(localizedUnitCategories.map(({label}) => label.toLowerCase()));

/** "Speed" means the category, not the speed of light: with a dot behind it, the word no longer counts as whole. */
const yieldToCategories = (name: string) =>
  name.replace(/[^\s/-]+/g, (word) => (categoryNames.has(word.toLowerCase()) ? `${word}.` : word));

function likelyTarget(unit: Unit) {
  const usual = usualUnits[unit.category.id as UnitCategoryId].find((id) => id !== unit.id)!;
  return directedPairs.find(({from}) => from === unit)?.to ?? unitOf(nearerUnits[unit.id] ?? usual);
}

function unitTarget(unit: Unit) {
  // The home page asks in lower case, where "ora" would otherwise be found in "galloni all’ora" alone.
  const plainLabel = unit.label.includes(' ') ? [] : [unit.label.toLowerCase()];
  const names = [unit.label, ...plainLabel, unit.id, ...namesOf(unit), ...(unit.aliases ?? [])];
  return conversion(unit, likelyTarget(unit), lines(names.map(yieldToCategories)));
}

/** "L/h" is sought as "l h", which many a label holds by chance. A label that equals the query beats them all. */
const shortSymbolTargets = units
  .filter(({symbol}) => /^.\/.$/.test(symbol))
  .map((unit) => conversion(unit, likelyTarget(unit), unit.symbol, unit.symbol));

/** Both directions hold the same words; only the whole phrase tells "kg to lb" from "lb to kg". */
function pairTarget({from, to}: {from: Unit; to: Unit}) {
  const spell = (phrases: readonly string[], names: typeof namesOf) =>
    phrases.flatMap((phrase) =>
      names(from).flatMap((source) => names(to).map((target) => fillText(phrase, {from: source, to: target}))),
    );
  const phrases = [...spell(pairPhrases, namesOf), ...spell(['{from} to {to}', '{from} {to}'], symbolsOf)];
  // "km to mi" is found within "km to miles" and needs no line of its own.
  const longest = phrases.filter((phrase) => !phrases.some((other) => other !== phrase && other.includes(phrase)));
  return conversion(from, to, lines(longest.map(yieldToCategories)));
}

/** With all its units and the words between them, it also takes the pairs that have no target of their own. */
function categoryTarget({id, label, description, keywords, units}: UnitCategory): ToolSearchTarget {
  const joiningWords = pairPhrases.map((phrase) => fillText(phrase, {from: '', to: ''}).trim());
  const unitNames = units.flatMap(({id, label, symbol}) =>
    [label, symbol, ...(everydayNames[id as UnitId] ?? [])].map(yieldToCategories),
  );
  const ownKeywords = keywords.filter((keyword) => !units.some((unit) => unit.id === keyword));
  const words = [label, label.toLowerCase(), id, description, ...ownKeywords, ...unitNames, ...joiningWords];
  return ['g', id, label, lines([...words, ...wordsFor(id)])];
}

/** Those that many need come first: "percent" is asked for in shops, not for the downtime of servers. */
const scenarioTargets = localizedScenarios
  .toSorted((a, b) => Number(b.id in everydayWords) - Number(a.id in everydayWords))
  .map(
    ({id, title, description, keywords}): ToolSearchTarget => [
      'c',
      id,
      title,
      lines([title, id, description, ...keywords, ...wordsFor(id)]),
    ],
  );

/** A name that is part of another comes before it: "watt" before "watt-hour", "m to ft" before "cm to ft". */
function partCount({id, symbol}: Unit) {
  const isRatio = symbol.includes('/') || id === 'psi';
  if (isRatio) return 2;
  return id.split('-').filter((word) => word !== id && units.some((unit) => unit.id === word)).length;
}
const place = ({category}: Unit) => localizedUnitCategories.indexOf(category);
const strangeness = ({id}: Unit) => (everydayNames[id] || typedSymbols[id] ? 0 : id.length);
const plainestFirst = (a: Unit, b: Unit) =>
  partCount(a) - partCount(b) || place(a) - place(b) || strangeness(a) - strangeness(b);
const symbolsLength = ({from, to}: {from: Unit; to: Unit}) => from.symbol.length + to.symbol.length;

export const searchTargets: readonly ToolSearchTarget[] = [
  ...units.toSorted(plainestFirst).map(unitTarget),
  ...shortSymbolTargets,
  ...directedPairs.toSorted((a, b) => symbolsLength(a) - symbolsLength(b)).map(pairTarget),
  ...localizedUnitCategories.map(categoryTarget),
  ...scenarioTargets,
];
