/**
 * How a scenario takes numbers, choices and dates out of the entered values.
 *
 * `executeScenario` has checked every value against its field by then, so a scenario passes an option only where it
 * needs more than the field demands, such as a divisor that must not be zero.
 */
import {fail} from './fail.ts';
import type {ScenarioValues} from './scenario.ts';

const isMissing = (value: unknown) => value === undefined || value === '';

export function readFiniteNumber<Id extends string>(
  values: ScenarioValues<Id>,
  id: NoInfer<Id>,
  {positive = false} = {},
) {
  const number = Number(values[id]);
  if (!Number.isFinite(number)) fail('请输入有效数值');
  if (positive && number <= 0) fail('该数值必须大于 0');
  return number;
}

export function readRequiredNumber<Id extends string>(
  values: ScenarioValues<Id>,
  id: NoInfer<Id>,
  {min = -Infinity, max = Infinity, allowZero = true} = {},
) {
  if (isMissing(values[id])) fail('请填写完整参数');
  const number = readFiniteNumber(values, id);
  if (!allowZero && number === 0) fail('该数值不能为 0');
  if (number < min) throw new Error(`数值不能小于 ${min}`);
  if (number > max) throw new Error(`数值不能大于 ${max}`);
  return number;
}

export function readSelectedOption<Id extends string>(values: ScenarioValues<Id>, id: NoInfer<Id>) {
  if (isMissing(values[id])) fail('请选择有效选项');
  return String(values[id]);
}

export const readOptionValue = readSelectedOption;

/** The midnight, in UTC milliseconds, that begins a day written as YYYY-MM-DD. */
export function parseIsoDate(text: string) {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text) ?? [];
  const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
  // `Date.UTC` makes 2 March of 30 February and 1999 of the year 0099: only a real date reads back the same.
  if (date.toJSON()?.slice(0, 10) !== text) fail('请输入有效日期');
  return date.getTime();
}
