/** What the entered values come to. An empty field is no error: the outcome then has neither answer nor message. */
import texts from '#texts/tools/unit-converter';
import type {ScenarioResult} from '../calculators/scenario.ts';
import {convertUnit} from '../catalog/convert-unit.ts';
import {runScenario} from '../l10n/converter.ts';
import {type ConverterState, currentScenario} from './converter-state.ts';

const conversionErrorTexts: Partial<Record<string, string>> = texts.conversionErrorTexts;

export function conversionOutcome(state: ConverterState): {value?: number; error: string} {
  const {selectedGroupId, sourceValue, sourceUnitId, targetUnitId} = state;
  if (!sourceValue.trim()) return {error: ''};
  try {
    const value = convertUnit(selectedGroupId, Number(sourceValue), sourceUnitId, targetUnitId);
    // Added and taken away again, a scale's offset leaves a trace: 0 °F there and back would be 1.065814e-14 °F.
    return {value: selectedGroupId === 'temperature' && Math.abs(value) < 1e-9 ? 0 : value, error: ''};
  } catch (error) {
    if (!(error instanceof Error)) return {error: texts.conversionFailed};
    return {error: conversionErrorTexts[error.message] ?? error.message};
  }
}

/** A date field gives the years 0002, 0020 and 0202 while 2024 is being typed. */
const isUnfinished = (date: string) => date.startsWith('0');

export const emptyInputs = (state: ConverterState) =>
  currentScenario(state).inputs.filter(({id, inputType}) => {
    const value = state.scenarioValues[id] ?? '';
    return value === '' || (inputType === 'date' && isUnfinished(String(value)));
  });

export function calculationOutcome(state: ConverterState): {result?: ScenarioResult; error: string} {
  if (emptyInputs(state).length > 0) return {error: ''};
  try {
    return {result: runScenario(currentScenario(state).id, state.scenarioValues), error: ''};
  } catch (error) {
    return {error: error instanceof Error ? error.message : texts.calculationFailed};
  }
}
