/** All that the screen and the search know of units and calculators, in the language of this build. */
import {language} from '#texts/tools/unit-converter/l10n';
import type {TopicCategory} from '../catalog/unit.ts';

export const {
  unitCategories: localizedUnitCategories,
  scenarios: localizedScenarios,
  topicCategoryLabels,
  runScenario,
  formatConverterNumber,
  formatOutputValue,
} = language;

export const topicCategoryOrder: readonly TopicCategory[] = [
  'common',
  'life',
  'engineering',
  'electrical',
  'data-center',
  'digital',
  'science',
];

export const findUnitCategory = (id: string) => localizedUnitCategories.find((category) => category.id === id);

export const findScenario = (id: string) => localizedScenarios.find((scenario) => scenario.id === id);
