import {expect, test} from 'vitest';
import {unitCategories} from './catalog.ts';
import {convertUnit} from './convert-unit.ts';

test.each([
  ['length', 1, 'foot', 'inch', 12.000000000000002],
  ['length', 3.1, 'chi', 'chi', 3.0999999999999996],
  ['area', 1, 'mu', 'fen', 9.999999999999998],
  ['angle', 1, 'radian', 'degree', 57.29577951308232],
  ['time', 1, 'month-average', 'day', 30.4375],
  ['data-size', 1, 'gibibyte', 'byte', 1073741824],
  ['temperature', 37, 'celsius', 'fahrenheit', 98.6],
  ['temperature', 0, 'fahrenheit', 'fahrenheit', 1.0658141036401503e-14],
  ['temperature', -459.67, 'fahrenheit', 'kelvin', 0],
  ['temperature', 9, 'rankine', 'kelvin', 5],
  ['temperature', 5, 'kelvin', 'rankine', 9],
  ['fuel-consumption', 10, 'kilometer-liter', 'mpg-uk', 28.248093599999997],
  ['fuel-consumption', 30, 'mpg-us', 'kilometer-liter', 12.754311240982876],
  ['fuel-consumption', 0, 'liter-100km', 'liter-100mile', 0],
])('%s: %d %s in %s is %d', (category, value, from, to, expected) =>
  expect(convertUnit(category, value, from, to)).toBe(expected),
);

test.each([
  ['nothing', Number.NaN, 'meter', 'inch', '请输入有效数值'],
  ['nothing', 1, 'meter', 'inch', '未找到换算分类'],
  ['length', 1, 'meter', 'gram', '未找到换算单位'],
  ['temperature', -273.16, 'celsius', 'celsius', '温度不能低于绝对零度'],
  ['fuel-consumption', -1, 'kilometer-liter', 'liter-100km', '该单位要求输入大于 0 的数值'],
  ['fuel-consumption', 0, 'liter-100km', 'kilometer-liter', '该单位要求输入大于 0 的数值'],
  ['data-size', 1e300, 'petabyte', 'bit', '换算结果超出可用范围'],
])('%s: %d %s in %s fails with %s', (category, value, from, to, message) =>
  expect(() => convertUnit(category, value, from, to)).toThrow(message),
);

/** What one unit holds of another by definition. */
test.each([
  ['length', 'mile', 5280, 'foot'],
  ['length', 'nautical-mile', 1852, 'meter'],
  ['area', 'acre', 43_560, 'square-foot'],
  ['volume', 'gallon-us', 128, 'fluid-ounce-us'],
  ['volume', 'gallon-us', 3.785411784, 'liter'],
  ['volume', 'cup-us', 48, 'teaspoon-us'],
  ['mass', 'stone', 14, 'pound'],
  ['mass', 'pound', 16, 'ounce'],
  ['speed', 'mile-hour', 1.609344, 'kilometer-hour'],
  ['power', 'refrigeration-ton', 12_000, 'btu-hour'],
])('%s: a %s is %d %s', (category, from, count, to) =>
  expect(convertUnit(category, 1, from, to) / count).toBeCloseTo(1, 7),
);

test('no id or symbol names two units, and one of any unit converts to all its neighbours', () => {
  const units = unitCategories.flatMap(({units}) => units);
  expect(new Set(units.map(({id}) => id)).size).toBe(units.length);
  expect(new Set(units.map(({symbol}) => symbol)).size).toBe(units.length);
  for (const {id, units} of unitCategories)
    for (const from of units) for (const to of units) convertUnit(id, 1, from.id, to.id);
});
