import {errorCode} from '../../../lib/error-code.ts';
import {getScenarioDefinition} from '../calculators/execute-scenario.ts';
import type {UnitConverterLocalization} from './localization.ts';
import {inputLabel} from './localize.ts';

/** The messages that carry a label or a bound. Around a label in its own language, every build words them in English. */
const calculatorErrorPatterns: [RegExp, string][] = [
  [/^请填写有效的(“[^”]+”)$/, 'Enter a valid value for $1.'],
  [/^请填写(“[^”]+”)$/, 'Enter $1.'],
  [/^请选择有效的(“[^”]+”)$/, 'Choose a valid $1.'],
  [/^(“[^”]+”)不能小于 (.+)$/, '$1 cannot be less than $2.'],
  [/^(“[^”]+”)不能大于 (.+)$/, '$1 cannot be greater than $2.'],
  [/^(“[^”]+”)必须为整数$/, '$1 must be a whole number.'],
  [/^数值不能小于 (.+)$/, 'Value cannot be less than $1.'],
  [/^数值不能大于 (.+)$/, 'Value cannot be greater than $1.'],
];

/** What to tell the user of a run that failed in the source language. */
export function translateScenarioError(texts: UnitConverterLocalization, scenarioId: string, failure: unknown) {
  let message = errorCode(failure);
  for (const {id, label} of getScenarioDefinition(scenarioId)?.inputs ?? []) {
    // By a function, because a replacement given as a string would act on a "$&" in the label.
    message = message.replaceAll(`「${label}」`, () => `“${inputLabel(texts, scenarioId, id)}”`);
  }
  const pattern = calculatorErrorPatterns.find(([shape]) => shape.test(message));
  return texts.calculatorErrorTexts[message] ?? (pattern ? message.replace(...pattern) : texts.errorFallback);
}
