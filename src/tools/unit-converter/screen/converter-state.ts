/** What the screen shows, and each step by which the user changes it. Both modes keep their own selection. */
import type {CalculatorScenario, ScenarioValues} from '../calculators/scenario.ts';
import type {TopicCategory, UnitCategory} from '../catalog/unit.ts';
import {findScenario, findUnitCategory, localizedScenarios, localizedUnitCategories} from '../l10n/converter.ts';

export type ConverterMode = 'units' | 'calculators';

export type ConverterState = {
  mode: ConverterMode;
  /** The topic whose items are listed while nothing is searched. */
  activeCategory: TopicCategory;
  selectedGroupId: string;
  /** The amount as it was typed. */
  sourceValue: string;
  sourceUnitId: string;
  targetUnitId: string;
  selectedScenarioId: string;
  scenarioValues: ScenarioValues;
};

/** Stands for a field's text that can't be read, and is refused like any other that is no number. */
export const UNREADABLE = String(Number.NaN);

/** The part of the state that a step replaces. */
export type ConverterChange = Partial<ConverterState>;

export const currentCategory = (state: ConverterState) =>
  findUnitCategory(state.selectedGroupId) ?? localizedUnitCategories[0]!;

export const currentScenario = (state: ConverterState) =>
  findScenario(state.selectedScenarioId) ?? localizedScenarios[0]!;

const scenarioDefaultValues = (id: string): ScenarioValues =>
  Object.fromEntries(findScenario(id)?.inputs.map((input) => [input.id, input.defaultValue ?? '']) ?? []);

export const selectUnitCategory = ({id, category, units}: UnitCategory) =>
  ({
    mode: 'units',
    activeCategory: category,
    selectedGroupId: id,
    sourceValue: '1',
    sourceUnitId: units[0]!.id,
    targetUnitId: units[1]!.id,
  }) satisfies ConverterChange;

export const selectScenario = ({id, category}: CalculatorScenario) =>
  ({
    mode: 'calculators',
    activeCategory: category,
    selectedScenarioId: id,
    scenarioValues: scenarioDefaultValues(id),
  }) satisfies ConverterChange;

export const switchMode = (state: ConverterState, mode: ConverterMode): ConverterChange => ({
  mode,
  activeCategory: (mode === 'units' ? currentCategory(state) : currentScenario(state)).category,
});

/** Opens the topic's first item afresh. */
export function chooseTopic({mode}: ConverterState, topic: TopicCategory): ConverterChange {
  const isOfTopic = ({category}: {category: TopicCategory}) => category === topic;
  const category = localizedUnitCategories.find(isOfTopic);
  const scenario = localizedScenarios.find(isOfTopic);
  if (mode === 'units' && category) return selectUnitCategory(category);
  if (mode === 'calculators' && scenario) return selectScenario(scenario);
  return {activeCategory: topic};
}

/** The result becomes the amount with all its digits, not as shown, so that swapping twice leads back. */
export const swapUnits = (state: ConverterState, result: number | undefined): ConverterChange => ({
  sourceUnitId: state.targetUnitId,
  targetUnitId: state.sourceUnitId,
  sourceValue: result === undefined ? state.sourceValue : String(result),
});
