import {executeScenario} from '../calculators/execute-scenario.ts';
import {formatDuration, formatNumber, formatQuantity} from '../calculators/number-texts.ts';
import type {ScenarioValues} from '../calculators/scenario.ts';
import {calculatorScenarios} from '../calculators/scenario-list.ts';
import {unitCategories} from '../catalog/catalog.ts';
import type {ConverterLanguage, FormatDurationPart} from './language.ts';
import type {UnitConverterLocalization} from './localization.ts';
import {checkConverterLocalization, localizeResult, localizeScenario, localizeUnitCategory} from './localize.ts';
import {translateScenarioError} from './translate-error.ts';

/** The converter in a language other than its source's. It always calculates on the source scenarios. */
export function translatedLanguage(
  texts: UnitConverterLocalization,
  formatDurationPart: FormatDurationPart = (count, unit) =>
    count.toLocaleString(texts.tag, {style: 'unit', unit, unitDisplay: 'short', useGrouping: 'always'}),
): ConverterLanguage {
  checkConverterLocalization(texts);

  function runScenario(id: string, values: ScenarioValues) {
    try {
      return localizeResult(texts, id, executeScenario(id, values));
    } catch (cause) {
      throw new Error(translateScenarioError(texts, id, cause), {cause});
    }
  }

  return {
    unitCategories: unitCategories.map((category) => localizeUnitCategory(texts, category)),
    scenarios: calculatorScenarios.map((scenario) =>
      localizeScenario(texts, scenario, (values) => runScenario(scenario.id, values)),
    ),
    topicCategoryLabels: texts.topicCategoryLabels,
    runScenario,
    formatConverterNumber: (value, digits) => formatNumber(texts.tag, value, digits),
    formatOutputValue: (output) =>
      output.unit === 'seconds' && output.value >= 60
        ? formatDuration(output.value, formatDurationPart)
        : formatQuantity(texts.tag, output),
  };
}
