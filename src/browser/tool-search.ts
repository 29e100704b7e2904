/**
 * Finds tools by the words of a query, and within a tool the one place that the query names best.
 * A tool is found by its name, description, card example and keywords, and by what it adds for the search.
 */
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {getToolCardExample} from './card-examples.ts';
import {holds, knows, remember, tellingPart, tellingPieces} from './everyday-words.ts';

/** A place within a tool that the search can open. */
export type ToolSearchTarget = [
  /** "u": a conversion from one unit to another; "c": a calculation; anything else: a category of units. */
  kind: string,
  /** The source unit, the calculation or the category. */
  id: string,
  label: string,
  /** The only words by which the target is found. */
  text: string,
  /** Of a conversion: the category of both units. */
  item?: string,
  /** Of a conversion: the target unit. */
  toId?: string,
];

/**
 * What a tool adds for the search: more words, or places to open and words. A second line holds words that say nothing
 * about a tool, such as "how" and "to": a query with others in it is read without them.
 */
export type ToolSearchExtra = string | {path: string; targets: readonly ToolSearchTarget[]; words?: string};
export type ToolSearchExtras = Readonly<Record<string, ToolSearchExtra>>;
export type ToolSearchMatch = {href: string; label: string};

const separators = /[-_/]+/g;

const normalizeSearchText = (text: string) => text.normalize('NFKC').toLowerCase().replace(separators, ' ');

/** Hundreds of texts are searched at every key press, always the same. */
const normalizeOnce = remember(normalizeSearchText);

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);

const wordsAdded = (extra?: ToolSearchExtra) => (typeof extra === 'object' ? extra.words : extra) ?? '';

export function matchesToolSearch(tool: ToolEntry, query: string, extra?: ToolSearchExtra) {
  const normalized = normalizeSearchText(query);
  if (!wordsOf(normalized).length) return true;
  const [words = '', emptyWords] = wordsAdded(extra).split('\n');
  const own = [tool.name, tool.description, getToolCardExample(tool.slug), ...(tool.keywords ?? []), words];
  return knows(normalized, emptyWords)(normalizeOnce(own.join(' '))) || !!findToolSearchTarget(query, extra);
}

/** A query must tell at least as much as a word that only one tool in eight knows: less would list a pile of them. */
const ENOUGH = Math.log(8);

/** The tools that know most of a query of which at least half is known. The fewer tools know a word, the more it tells. */
function findNearest(tools: readonly ToolEntry[], query: string, extras: ToolSearchExtras) {
  const [, emptyWords = ''] = wordsAdded(Object.values(extras)[0]).split('\n');
  const knowing = tellingPieces(normalizeSearchText(query), emptyWords).map(
    (piece) => new Set(tools.filter((tool) => matchesToolSearch(tool, piece, extras[tool.slug]))),
  );
  const known = knowing.filter(({size}) => size);
  if (known.length * 2 < knowing.length) return [];
  const scores = tools.map((tool) =>
    known.reduce((score, those) => score + (those.has(tool) ? Math.log(tools.length / those.size) : 0), 0),
  );
  const least = Math.max(ENOUGH, 0.9 * Math.max(...scores));
  return tools.filter((_, index) => scores[index]! >= least);
}

/** What a tool adds, but for the words that say nothing. */
function withoutEmptyWords(extra?: ToolSearchExtra): ToolSearchExtra {
  const [words = ''] = wordsAdded(extra).split('\n');
  return typeof extra === 'object' ? {...extra, words} : words;
}

/**
 * The tools that a query lists, in their own order. Many know "words", but few "how many words": of a pile, those stay
 * that know the empty words too. If none knows all words, as in "crop a vacation photo", it lists those that know most,
 * as soon as it is known what the tools add.
 */
export function findTools(tools: readonly ToolEntry[], query: string, extras?: ToolSearchExtras) {
  const matching = tools.filter((tool) => matchesToolSearch(tool, query, extras?.[tool.slug]));
  if (!extras) return matching;
  if (!matching.length) return findNearest(tools, query, extras);
  if (matching.length <= 4) return matching;
  const literal = matching.filter((tool) => matchesToolSearch(tool, query, withoutEmptyWords(extras[tool.slug])));
  return literal.length ? literal : matching;
}

type QueryForms = {exact: string; normalized: string};

/** How well a target that holds every word of the query answers it. */
function scoreOf([kind, , label, text]: ToolSearchTarget, normalizedText: string, {exact, normalized}: QueryForms) {
  const score = () => {
    if (wordsOf(text.normalize('NFKC').replace(separators, ' ')).includes(exact)) return 200;
    if (wordsOf(normalizedText).includes(normalized)) return 160;
    const normalizedLabel = normalizeSearchText(label);
    if (normalizedLabel === normalized) return 120;
    if (normalizedLabel.includes(normalized)) return 100;
    return normalizedText.includes(normalized) ? 60 : 40;
  };
  return score() + (kind === 'u' ? 50 : 0);
}

function fragmentOf([kind, id, , , item = '', toId = '']: ToolSearchTarget) {
  if (kind === 'u') return new URLSearchParams({mode: 'unit', item, from: id, to: toId}).toString();
  return `mode=${kind === 'c' ? 'calculator' : 'unit'}&item=${encodeURIComponent(id)}`;
}

/** The best of the targets whose text `answers`, by how well it answers `query`. */
function findBest(query: string, targets: readonly ToolSearchTarget[], answers: (text: string) => boolean) {
  const forms = {exact: query.normalize('NFKC').trim(), normalized: normalizeSearchText(query).trim()};
  let best: {target: ToolSearchTarget; score: number} | undefined;
  for (const target of targets) {
    const text = normalizeOnce(target[3]);
    if (!answers(text)) continue;
    const score = scoreOf(target, text, forms);
    if (!best || score > best.score) best = {target, score};
  }
  return best?.target;
}

function findTarget(query: string, targets: readonly ToolSearchTarget[], emptyWords: string) {
  const normalized = normalizeSearchText(query);
  const words = wordsOf(normalized).map((word, index, {length}) => holds(word, index < length - 1));
  if (!words.length) return undefined;
  const exact = findBest(query, targets, (text) => words.every((isIn) => isIn(text)));
  const core = tellingPart(normalized, emptyWords);
  if (exact || !core) return exact;
  const readings = [knows(core), knows(normalized, emptyWords)];
  return findBest(core, targets, (text) => readings.some((isKnown) => isKnown(text)));
}

/** The best place for a query; of equals, the first. */
export function findToolSearchTarget(query: string, extra?: ToolSearchExtra): ToolSearchMatch | undefined {
  if (typeof extra !== 'object') return undefined;
  // "5 kg to lb" asks for what "kg to lb" does.
  const withoutAmount = query.trim().replace(/^[\d.,]+\s*(?=\S+\s)/, '');
  const target = findTarget(withoutAmount, extra.targets, wordsAdded(extra));
  return target && {href: `${extra.path}#${fragmentOf(target)}`, label: target[2]};
}
