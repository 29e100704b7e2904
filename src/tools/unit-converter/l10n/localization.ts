/**
 * The form of a translation. Its keys are the ids of the catalogue and of the scenarios themselves, so a new unit,
 * scenario, input, output, assumption or warning fails the type check in every language that lacks its text.
 */
import type {CalculationFailure} from '../calculators/fail.ts';
import type {calculatorScenarios} from '../calculators/scenario-list.ts';
import type {UnitCategoryId, UnitId} from '../catalog/catalog.ts';
import type {TopicLabels} from './language.ts';
import type {optionNames} from './unit-words.ts';

type Scenario = (typeof calculatorScenarios)[number];
type Result<Of extends Scenario = Scenario> = ReturnType<Of['calculate']>;
type ScenariosWith<Field extends string, Each extends Scenario = Scenario> = Each extends unknown
  ? Field extends keyof Result<Each>
    ? Each['id']
    : never
  : never;

/** Each input with a help line in the source, as "scenario.input". */
type ExplainedInput<Each extends Scenario = Scenario> = Each extends unknown
  ? `${Each['id']}.${Extract<Each['inputs'][number], {description: string}>['id']}`
  : never;
/** The translations explain these by themselves; the daily cap's label says it all. */
type DescribedInput =
  | Exclude<ExplainedInput, 'parking-fee.dailyParkingCap'>
  | 'battery-runtime.efficiency'
  | 'download-time.efficiency'
  | 'rack-capacity.targetUtilization';

/** Each choice of each input, with its place as "scenario.input". */
type Choice<Each extends Scenario = Scenario> = Each extends unknown
  ? Extract<Each['inputs'][number], {options: unknown}> extends infer Input
    ? Input extends {id: infer Id extends string; options: readonly (infer Option)[]}
      ? {place: `${Each['id']}.${Id}`; option: Option}
      : never
    : never
  : never;
/** A number says something else in each place, unless the source shows it as it is, as "16 bit". */
type NumberedChoice<Each = Choice> = Each extends {place: infer Place extends string; option: infer Option}
  ? Option extends {value: infer Value extends `${number}`; label: infer Label}
    ? Label extends `${Value} ${string}`
      ? never
      : `${Place}.${Value}`
    : never
  : never;

export type TextMap = Readonly<Record<string, string>>;

type ScenarioTexts = {
  title: string;
  description: string;
  /** Shown for every result, so it names each variant that a choice can lead to. */
  formula: string;
  /** Stand in where `scenarioAssumptions` or `scenarioWarnings` has no entry. */
  assumption?: string;
  warning?: string;
};

/**
 * The large tables, in `tables/`. A unit is named in one of `unitLabels` and `idLabels`; `InUnitLabels` says in which.
 * An input's or output's label serves every scenario that uses its id, and must be true in all of them, or
 * else be replaced there by `scenarioInputLabels` or `scenarioOutputLabels`.
 */
export type ConverterTables<InUnitLabels extends UnitId> = {
  unitCategoryTexts: Record<UnitCategoryId, {label: string; description: string}>;
  unitLabels: Record<InUnitLabels, string>;
  idLabels: Record<Exclude<UnitId, InUnitLabels> | 'pue', string>;
  scenarioTexts: Record<Scenario['id'], ScenarioTexts>;
  inputLabels: Record<Scenario['inputs'][number]['id'], string>;
  inputDescriptions: Record<DescribedInput, string>;
  outputLabels: Record<Exclude<Result['outputs'][number]['id'], 'pue'>, string>;
  scenarioAssumptions: Record<ScenariosWith<'assumptions'>, readonly string[]>;
  scenarioWarnings: Record<ScenariosWith<'warning'>, string>;
};

/** The smaller ones, in `texts/`. */
export type ConverterWords = {
  /** By the option's value: a word means the same in every scenario. */
  optionLabels: Record<Exclude<Choice['option']['value'], `${number}` | keyof typeof optionNames>, string>;
  scenarioOptionLabels: Record<NumberedChoice, string>;
  calculatorErrorTexts: Record<CalculationFailure, string>;
};

/** A whole translation as the layer reads it: by any id, with a fallback for one that it lacks. */
export type UnitConverterLocalization = {
  /** The language in which numbers and durations are written. */
  tag: string;
  topicCategoryLabels: TopicLabels;
  unitCategoryTexts: Readonly<Record<string, {label: string; description: string}>>;
  unitLabels: TextMap;
  idLabels: TextMap;
  scenarioTexts: Readonly<Record<string, ScenarioTexts>>;
  inputLabels: TextMap;
  inputDescriptions: TextMap;
  outputLabels: TextMap;
  scenarioAssumptions: Readonly<Record<string, readonly string[]>>;
  scenarioWarnings: TextMap;
  /** By "scenario.input", where the label that an input id shares doesn't fit. */
  scenarioInputLabels: TextMap;
  /** By "scenario.output", likewise. */
  scenarioOutputLabels?: TextMap;
  /** By the option's value. */
  optionLabels: TextMap;
  /** By "scenario.input.value": "1" is mono in one scenario and once a year in another. */
  scenarioOptionLabels: TextMap;
  /** By the source message. */
  calculatorErrorTexts: TextMap;
  errorFallback: string;
  warningFallback: string;
};
