/**
 * The screen's state as the fragment of its address, in form encoding:
 *
 *     mode=unit&item=length&value=5&from=mile&to=kilometer
 *     mode=calculator&item=bmi&weightKg=70&heightCm=175
 *
 * No fragment is refused: an id that names nothing falls back by itself, and amounts are judged when they are used.
 */
import {findScenario, findUnitCategory, localizedScenarios} from '../l10n/converter.ts';
import {
  type ConverterState,
  currentScenario,
  selectScenario,
  selectUnitCategory,
  UNREADABLE,
} from './converter-state.ts';

export type ConverterHashState = ReadonlyMap<string, string>;

/** Of a repeated key the last value counts. */
export const parseConverterHash = (hash: string): ConverterHashState => new Map(new URLSearchParams(hash));

export function initialConverterState(query: ConverterHashState): ConverterState {
  const item = query.get('item') ?? '';
  const length = findUnitCategory('length')!;
  const scenario = query.get('mode') === 'calculator' && findScenario(item);
  if (scenario) {
    const opened = selectScenario(scenario);
    const values = Object.entries(opened.scenarioValues).map(([id, value]) => [id, query.get(id) ?? value]);
    return {
      ...selectUnitCategory(length),
      sourceUnitId: 'meter',
      ...opened,
      scenarioValues: Object.fromEntries(values),
    };
  }
  const category = findUnitCategory(item) ?? length;
  const opened = selectUnitCategory(category);
  const unitAt = (key: string) => category.units.find(({id}) => id === query.get(key))?.id;
  return {
    ...selectScenario(localizedScenarios[0]!),
    ...opened,
    sourceValue: query.get('value') ?? opened.sourceValue,
    sourceUnitId: unitAt('from') ?? opened.sourceUnitId,
    targetUnitId: unitAt('to') ?? opened.targetUnitId,
  };
}

/** Opened again, the field would be empty, and the complaint about it beside the point. */
const written = (value: string | number = '') => (value === UNREADABLE ? '' : String(value));

export function formatConverterHash(state: ConverterState) {
  if (state.mode === 'units') {
    const {selectedGroupId: item, sourceValue, sourceUnitId: from, targetUnitId: to} = state;
    return new URLSearchParams({mode: 'unit', item, value: written(sourceValue), from, to}).toString();
  }
  const pairs = new URLSearchParams({mode: 'calculator', item: state.selectedScenarioId});
  for (const {id} of currentScenario(state).inputs) {
    const value = written(state.scenarioValues[id]);
    if (value) pairs.set(id, value);
  }
  return pairs.toString();
}
