import type {DurationUnit} from '../calculators/number-texts.ts';
import type {CalculatorScenario, ScenarioOutput, ScenarioResult, ScenarioValues} from '../calculators/scenario.ts';
import type {TopicCategory, UnitCategory} from '../catalog/unit.ts';

export type TopicLabels = Record<TopicCategory, {label: string; description: string}>;

export type FormatDurationPart = (count: number, unit: DurationUnit) => string;

/** The converter in one language. The Chinese build fills it with the source lists, every other with translated ones. */
export type ConverterLanguage = {
  unitCategories: readonly UnitCategory[];
  scenarios: readonly CalculatorScenario[];
  topicCategoryLabels: TopicLabels;
  /** Fails with an error whose message can be shown as it is. */
  runScenario: (id: string, values: ScenarioValues) => ScenarioResult;
  /** With at most `digits` fraction digits, 6 unless given. */
  formatConverterNumber: (value: number, digits?: number) => string;
  /** What a result's row shows and copies: "12.5 kWh", "$20", "1 hr 5 min". */
  formatOutputValue: (output: ScenarioOutput) => string;
};
