/*
 * Runs a calculator by id. Each input takes the entered value or its default, is checked against
 * its field, and goes into a fresh record, which is all that `calculate` receives. The first field
 * that fails throws, so no calculation starts with a value its field refuses.
 */
import {fail} from './fail.ts';
import type {CalculatorScenario, ScenarioInput, ScenarioResult, ScenarioValues} from './scenario.ts';
import {calculatorScenarios} from './scenario-list.ts';

export const getScenarioDefinition = (id: string): CalculatorScenario | undefined =>
  calculatorScenarios.find((scenario) => scenario.id === id);

/** The translation of these messages finds the label by its corner brackets. */
function checkInput({label, options, inputType, min, max, step}: ScenarioInput, value: string | number) {
  const field = `「${label}」`;
  // Must come before the number check, because `Number('')` is 0 and an empty field would pass as
  // zero.
  if (value === '') throw new Error(`请填写${field}`);
  if (options && !options.some((option) => option.value === String(value))) throw new Error(`请选择有效的${field}`);
  if (options || inputType === 'date') return;

  const number = Number(value);
  if (!Number.isFinite(number)) throw new Error(`请填写有效的${field}`);
  if (min !== undefined && number < min) throw new Error(`${field}不能小于 ${min}`);
  if (max !== undefined && number > max) throw new Error(`${field}不能大于 ${max}`);
  if (step === 1 && !Number.isInteger(number)) throw new Error(`${field}必须为整数`);
}

/** Fills in defaults, checks each field in its order and calculates. Result and failure are in the source language. */
export function executeScenario(id: string, values: ScenarioValues): ScenarioResult {
  const scenario = getScenarioDefinition(id);
  if (!scenario) fail('未找到计算场景');

  const filled: Record<string, string | number> = {};
  for (const input of scenario.inputs) {
    // `??` leaves an empty string alone, so a field the user has cleared is reported as missing
    // instead of falling back to its default.
    const value = values[input.id] ?? input.defaultValue ?? '';
    checkInput(input, value);
    filled[input.id] = value;
  }

  const result = scenario.calculate(filled);
  // Catches overflow and divisions by zero that the field limits let through: one infinite or NaN
  // output rejects the whole result.
  if (!result.outputs.every(({value}) => Number.isFinite(value))) fail('计算结果超出可用范围，请检查输入参数');
  return result;
}
