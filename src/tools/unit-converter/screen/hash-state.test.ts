/*
 * Sends fragments through parsing, state building and formatting, so that a row shows the complete
 * fragment which a partial or wrong one ends up as. The state itself is looked at separately,
 * because formatting writes only the mode in use.
 */
import {expect, test} from 'vitest';
import {formatConverterHash, initialConverterState, parseConverterHash} from './hash-state.ts';

const read = (hash: string) => initialConverterState(parseConverterHash(hash));
const electricity = 'mode=calculator&item=electricity-cost';

// `1e%2b21+%zz` decodes to "1e+21 %zz": the plus becomes a space and the broken escape stays as
// text, which is then encoded afresh. Equal units on both sides are kept.
test.each([
  ['foo', 'mode=unit&item=length&value=1&from=millimeter&to=centimeter'],
  ['mode=Calculator&item=bmi', 'mode=unit&item=length&value=1&from=millimeter&to=centimeter'],
  ['mode=calculator&item=mass', 'mode=unit&item=mass&value=1&from=milligram&to=gram'],
  ['item=mass&from=meter&to=pound&value=', 'mode=unit&item=mass&value=&from=milligram&to=pound'],
  ['?item=time&item=mass&from=jin&to=constructor', 'mode=unit&item=mass&value=1&from=jin&to=gram'],
  ['value=1e%2b21+%zz&from=inch&to=inch', 'mode=unit&item=length&value=1e%2B21+%25zz&from=inch&to=inch'],
  ['value=NaN', 'mode=unit&item=length&value=&from=millimeter&to=centimeter'],
  [`${electricity}&value=3`, `${electricity}&hoursPerDay=1&days=30&pricePerKwh=0.6`],
  [`days=&pricePerKwh=x&powerW=5&${electricity}`, `${electricity}&powerW=5&hoursPerDay=1&pricePerKwh=x`],
])('#%s is completed to #%s', (hash, completed) => expect(formatConverterHash(read(hash))).toBe(completed));

test('the mode that a fragment doesn’t name waits with its defaults', () => {
  expect(read('mode=calculator&item=download-time&from=inch')).toMatchObject({
    activeCategory: 'digital',
    selectedGroupId: 'length',
    sourceUnitId: 'meter',
    targetUnitId: 'centimeter',
  });
  // `days=2` has no effect without `mode=calculator`, so the calculator keeps its default of 30.
  expect(read('item=pressure&days=2')).toMatchObject({
    activeCategory: 'engineering',
    selectedScenarioId: 'electricity-cost',
    scenarioValues: {powerW: '', days: 30},
  });
});
