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
    return {value: convertUnit(selectedGroupId, Number(sourceValue), sourceUnitId, targetUnitId), error: ''};
  } catch (error) {
    if (!(error instanceof Error)) return {error: texts.conversionFailed};
    return {error: conversionErrorTexts[error.message] ?? error.message};
  }
}

export const emptyInputs = (state: ConverterState) =>
  currentScenario(state).inputs.filter((input) => (state.scenarioValues[input.id] ?? '') === '');

export function calculationOutcome(state: ConverterState): {result?: ScenarioResult; error: string} {
  if (emptyInputs(state).length > 0) return {error: ''};
  try {
    return {result: runScenario(currentScenario(state).id, state.scenarioValues), error: ''};
  } catch (error) {
    return {error: error instanceof Error ? error.message : texts.calculationFailed};
  }
}
