/*
 * Builds the converter's language object for its source wording. Categories, scenarios and the
 * scenario runner pass through unchanged, and numbers are formatted under SOURCE_TAG.
 */
import {executeScenario} from '../calculators/execute-scenario.ts';
import {formatDurationText, formatNumber, formatQuantity, SOURCE_TAG} from '../calculators/number-texts.ts';
import {calculatorScenarios} from '../calculators/scenario-list.ts';
import {unitCategories} from '../catalog/catalog.ts';
import type {ConverterLanguage, TopicLabels} from './language.ts';

/** The converter as it is written, in Simplified Chinese: no tables and no translation. */
export const sourceLanguage = ({topicCategoryLabels}: {topicCategoryLabels: TopicLabels}): ConverterLanguage => ({
  unitCategories,
  scenarios: calculatorScenarios,
  topicCategoryLabels,
  runScenario: executeScenario,
  formatConverterNumber: (value, digits) => formatNumber(SOURCE_TAG, value, digits),
  // A value in 秒 (seconds) becomes duration text from 60 up: 59 stays a plain quantity, 60 goes to
  // formatDurationText. Other units take the plain path whatever their size.
  formatOutputValue: (output) =>
    output.unit === '秒' && output.value >= 60 ? formatDurationText(output.value) : formatQuantity(SOURCE_TAG, output),
});
