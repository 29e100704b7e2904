/**
 * Finds tools by the words of a query, and within a tool the one place that the query names best.
 * A tool is found by its name, description, card example and keywords, and by what it adds for the search.
 */
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {getToolCardExample} from './card-examples.ts';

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

/** What a tool adds for the search: more words, or places to open. */
export type ToolSearchExtra = string | {path: string; targets: readonly ToolSearchTarget[]};
export type ToolSearchExtras = Readonly<Record<string, ToolSearchExtra>>;
export type ToolSearchMatch = {href: string; label: string};

const separators = /[-_/]+/g;

const normalizeSearchText = (text: string) => text.normalize('NFKC').toLowerCase().replace(separators, ' ');

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);
const holdsAll = (text: string, tokens: readonly string[]) => tokens.every((token) => text.includes(token));

export function matchesToolSearch(tool: ToolEntry, query: string, extra?: ToolSearchExtra) {
  const tokens = wordsOf(normalizeSearchText(query));
  if (!tokens.length) return true;
  const own = [tool.name, tool.description, getToolCardExample(tool.slug), ...(tool.keywords ?? [])];
  if (typeof extra === 'string') own.push(extra);
  if (holdsAll(normalizeSearchText(own.join(' ')), tokens)) return true;
  return typeof extra === 'object' && extra.targets.some(([, , , text]) => holdsAll(normalizeSearchText(text), tokens));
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

/** The best place for a query; of equals, the first. */
export function findToolSearchTarget(query: string, extra?: ToolSearchExtra): ToolSearchMatch | undefined {
  if (typeof extra !== 'object') return undefined;
  const forms = {exact: query.normalize('NFKC').trim(), normalized: normalizeSearchText(query).trim()};
  const tokens = wordsOf(forms.normalized);
  if (!tokens.length) return undefined;
  let best: {target: ToolSearchTarget; score: number} | undefined;
  for (const target of extra.targets) {
    const text = normalizeSearchText(target[3]);
    if (!holdsAll(text, tokens)) continue;
    const score = scoreOf(target, text, forms);
    if (!best || score > best.score) best = {target, score};
  }
  return best && {href: `${extra.path}#${fragmentOf(best.target)}`, label: best.target[2]};
}
