/**
 * What a calculator is: fields to fill in, and a function from their values to a result.
 *
 * Scenarios are written once, in the source language (Simplified Chinese). Their ids stand in addresses that people
 * keep and are the keys of every translation: never rename one.
 */
import type {TopicCategory} from '../catalog/unit.ts';

/** By input id: the text as it was typed, or a default as the scenario gives it. */
export type ScenarioValues<Id extends string = string> = {readonly [Key in Id]?: string | number};

export type ScenarioInput<Id extends string = string> = {
  id: Id;
  label: string;
  unit?: string;
  defaultValue?: number | string;
  min?: number;
  max?: number;
  /** A step of 1 demands a whole number; any other only guides the field. */
  step?: number;
  /** Folded away under "More parameters". */
  advanced?: boolean;
  options?: readonly {value: string; label: string}[];
  inputType?: 'date';
  placeholder?: string;
  description?: string;
};

export type ScenarioOutput<Id extends string = string> = {
  id: Id;
  label: string;
  value: number;
  unit: string;
  /** The most fraction digits shown. The value itself is never rounded. */
  digits: number;
};

export type ScenarioResult = {
  /** Whether it follows from definitions, from a standard formula, or from what the user assumes. */
  kind: 'exact' | 'formula' | 'estimate';
  summary: string;
  /** The first is the headline: a translated summary is made of it. */
  outputs: readonly ScenarioOutput[];
  formula: string;
  assumptions?: readonly string[];
  warning?: string;
};

export type CalculatorScenario<
  Id extends string = string,
  InputId extends string = string,
  Result extends ScenarioResult = ScenarioResult,
> = {
  id: Id;
  title: string;
  description: string;
  category: TopicCategory;
  keywords: readonly string[];
  inputs: readonly ScenarioInput<InputId>[];
  calculate(values: ScenarioValues<NoInfer<InputId>>): Result;
};

/**
 * Keeps a scenario's ids and options in its type, so that reading an input it lacks, or a missing translation, fails the
 * type check.
 */
export const defineScenario = <
  Id extends string,
  const Inputs extends readonly ScenarioInput[],
  Result extends ScenarioResult,
>(
  scenario: Omit<CalculatorScenario<Id, string, Result>, 'inputs' | 'calculate'> & {
    inputs: Inputs;
    calculate(values: ScenarioValues<NoInfer<Inputs[number]['id']>>): Result;
  },
) => scenario;

export const scenarioOutput = <const Id extends string>(
  id: Id,
  label: string,
  value: number,
  unit: string,
  digits = 4,
): ScenarioOutput<Id> => ({id, label, value, unit, digits});

export const percentInput = <const Id extends string>(
  id: Id,
  label: string,
  defaultValue: number,
  advanced = false,
): ScenarioInput<Id> => ({id, label, unit: '%', defaultValue, min: 0, max: 100, step: 0.1, advanced});
