/** What the navigation offers: the items of the chosen topic, or all that a search finds. */
import texts from '#texts/tools/unit-converter';
import type {TopicCategory} from '../catalog/unit.ts';
import {localizedScenarios, localizedUnitCategories} from '../l10n/converter.ts';
import {
  type ConverterChange,
  type ConverterMode,
  type ConverterState,
  selectScenario,
  selectUnitCategory,
} from './converter-state.ts';

export type ConverterListEntry = {key: string; label: string; mode: ConverterMode; select: () => ConverterChange};

type Item = {id: string; category: TopicCategory; description: string; keywords: readonly string[]};

/**
 * The mode is part of the key, so a category and a calculator with equal ids would still have
 * different keys.
 */
const keyOf = (mode: ConverterMode, id: string) => `${mode}:${id}`;

export const currentKey = ({mode, selectedGroupId, selectedScenarioId}: ConverterState) =>
  keyOf(mode, mode === 'units' ? selectedGroupId : selectedScenarioId);

/**
 * `topic` and `words` serve the filter in `listEntries` and aren't part of `ConverterListEntry`.
 * The words are lowercased here once, and the query at each search, so both sides must stay in
 * lower case to match.
 */
const entryOf = (mode: ConverterMode, label: string, item: Item, select: () => ConverterChange) => ({
  key: keyOf(mode, item.id),
  label,
  mode,
  select,
  topic: item.category,
  words: [label, item.description, ...item.keywords, ...(texts.searchWords[item.id] ?? [])].join(' ').toLowerCase(),
});

/**
 * Built once when the module loads. Only the `select` functions wait for a click, so each opening
 * starts from newly made default values.
 */
const entries = [
  ...localizedUnitCategories.map((item) => entryOf('units', item.label, item, () => selectUnitCategory(item))),
  ...localizedScenarios.map((item) => entryOf('calculators', item.title, item, () => selectScenario(item))),
];

/** The query is sought as one piece, and nothing is ranked: "min/mi" means just that. */
const matchesConverterSearch = ({words}: {words: string}, query: string) => words.includes(query.toLowerCase());

/**
 * A search covers both modes and all topics, so choosing a hit may switch the mode. A query of
 * spaces alone counts as none and lists the active topic.
 */
export function listEntries({mode, activeCategory}: ConverterState, search: string): ConverterListEntry[] {
  const query = search.trim();
  return entries.filter((entry) =>
    query ? matchesConverterSearch(entry, query) : entry.mode === mode && entry.topic === activeCategory,
  );
}
