/** Translated copies of the source records. Only texts are replaced, so no id and no number depends on the language. */
import {formatQuantity} from '../calculators/number-texts.ts';
import type {CalculatorScenario, ScenarioInput, ScenarioOutput, ScenarioResult} from '../calculators/scenario.ts';
import {calculatorScenarios} from '../calculators/scenario-list.ts';
import {unitCategories} from '../catalog/catalog.ts';
import type {UnitCategory, UnitDefinition} from '../catalog/unit.ts';
import {humanizeConverterId} from './humanize.ts';
import type {TextMap, UnitConverterLocalization} from './localization.ts';
import {latinUnitSymbols, optionNames, outputUnits, scenarioInputUnits, unitTexts} from './unit-words.ts';

const sharedNames: TextMap = optionNames;
const ASSUMPTION_FALLBACK = 'Uses the values you provide and the standard relationship shown above.';

/** The two tables without a fallback must be complete before anything is read from them. */
export function checkConverterLocalization({unitCategoryTexts, scenarioTexts}: UnitConverterLocalization) {
  const missing = [
    ...unitCategories.filter(({id}) => !unitCategoryTexts[id]),
    ...calculatorScenarios.filter(({id}) => !scenarioTexts[id]),
  ];
  if (missing.length) throw new Error(`Missing English localization: ${missing.map(({id}) => id).join(', ')}`);
}

function localizeUnit(texts: UnitConverterLocalization, unit: UnitDefinition): UnitDefinition {
  const symbol = latinUnitSymbols[unit.id] ?? unit.symbol;
  const latinAliases = unit.aliases?.filter((alias) => /^\p{ASCII}+$/u.test(alias)) ?? [];
  const label = texts.unitLabels[unit.id] ?? humanizeConverterId(texts, unit.id);
  return {...unit, label, symbol, aliases: [unit.id, symbol, ...latinAliases]};
}

export function localizeUnitCategory(texts: UnitConverterLocalization, category: UnitCategory): UnitCategory {
  const {label, description} = texts.unitCategoryTexts[category.id]!;
  const units = category.units.map((unit) => localizeUnit(texts, unit));
  const keywords = [category.id, label, description, ...units.flatMap(({id, symbol}) => [id, symbol])];
  return {...category, label, description, keywords, units};
}

export const inputLabel = (texts: UnitConverterLocalization, scenarioId: string, inputId: string) =>
  texts.scenarioInputLabels[`${scenarioId}.${inputId}`] ??
  texts.inputLabels[inputId] ??
  humanizeConverterId(texts, inputId);

function localizeInput(texts: UnitConverterLocalization, scenarioId: string, input: ScenarioInput): ScenarioInput {
  const key = `${scenarioId}.${input.id}`;
  const optionLabel = (value: string) =>
    texts.scenarioOptionLabels[`${key}.${value}`] ??
    texts.optionLabels[value] ??
    sharedNames[value] ??
    humanizeConverterId(texts, value);
  return {
    ...input,
    label: inputLabel(texts, scenarioId, input.id),
    unit: input.unit && (scenarioInputUnits[key] ?? unitTexts[input.unit] ?? input.unit),
    description: texts.inputDescriptions[key],
    placeholder: input.placeholder?.replace('例如', 'e.g.'),
    options: input.options?.map(({value}) => ({value, label: optionLabel(value)})),
  };
}

export function localizeScenario(
  texts: UnitConverterLocalization,
  {id, category, inputs}: CalculatorScenario,
  calculate: CalculatorScenario['calculate'],
): CalculatorScenario {
  const {title, description} = texts.scenarioTexts[id]!;
  return {
    id,
    title,
    description,
    category,
    keywords: [id, title, description],
    inputs: inputs.map((input) => localizeInput(texts, id, input)),
    calculate,
  };
}

const localizeScenarioOutput = (
  texts: UnitConverterLocalization,
  scenarioId: string,
  output: ScenarioOutput,
): ScenarioOutput => ({
  ...output,
  label:
    texts.scenarioOutputLabels?.[`${scenarioId}.${output.id}`] ??
    texts.outputLabels[output.id] ??
    humanizeConverterId(texts, output.id),
  unit: outputUnits[output.id] ?? unitTexts[output.unit] ?? output.unit,
});

/** A result's own sentence exists in the source language only: the translated summary states the first output. */
export function localizeResult(texts: UnitConverterLocalization, id: string, result: ScenarioResult): ScenarioResult {
  const {formula, assumption = ASSUMPTION_FALLBACK, warning = texts.warningFallback} = texts.scenarioTexts[id]!;
  const outputs = result.outputs.map((output) => localizeScenarioOutput(texts, id, output));
  const headline = outputs[0]!;
  return {
    kind: result.kind,
    summary: `${headline.label}: ${formatQuantity(texts.tag, headline)}`,
    outputs,
    formula,
    assumptions: result.assumptions?.length ? (texts.scenarioAssumptions[id] ?? [assumption]) : undefined,
    warning: result.warning ? (texts.scenarioWarnings[id] ?? warning) : undefined,
  };
}
