/** How far two numbers, or two days, lie apart. */
import {formatSummaryNumber} from '../number-texts.ts';
import {parseIsoDate, readRequiredNumber, readSelectedOption} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * The change is measured relative to the size of the old value. From 80 to 100 is +25 %, and from
 * -50 to -25 is +50 %, because the value rose.
 */
export const percentChange = defineScenario({
  id: 'percent-change',
  title: '涨跌幅与百分比变化',
  description: '计算新旧数值之间的百分比变化',
  category: 'common',
  keywords: ['百分比', '涨幅', '跌幅', '变化率'],
  inputs: [
    {id: 'oldValue', label: '原数值'},
    {id: 'newValue', label: '新数值'},
  ],
  calculate(values) {
    // The old value is the base of the percentage, so zero is refused. Negative values are
    // possible, as neither input declares a minimum.
    const before = readRequiredNumber(values, 'oldValue', {allowZero: false});
    const after = readRequiredNumber(values, 'newValue');
    // Dividing by the absolute value keeps the sign tied to the direction of change. With a plain
    // negative divisor, a rise from -50 to -25 would show as a fall.
    const change = ((after - before) / Math.abs(before)) * 100;
    // The summary puts the direction into a word and drops the sign, while the output keeps it. No
    // change at all reads as an increase of 0 %.
    return {
      kind: 'formula',
      summary: `${change >= 0 ? '增加' : '减少'} ${formatSummaryNumber(Math.abs(change))}%`,
      outputs: [
        scenarioOutput('percentChange', '变化率', change, '%'),
        scenarioOutput('absoluteChange', '绝对变化', after - before, ''),
      ],
      formula: '变化率 = (新数值 − 原数值) ÷ |原数值| × 100%',
    };
  },
});

export const dateDifference = defineScenario({
  id: 'date-difference',
  title: '两个日期相差多少天',
  description: '按自然日计算两个公历日期之间的间隔',
  category: 'common',
  keywords: ['日期差', '相差天数', '闰年', '日期计算'],
  inputs: [
    {id: 'startDate', label: '开始日期', inputType: 'date'},
    {id: 'endDate', label: '结束日期', inputType: 'date'},
  ],
  calculate(values) {
    const start = parseIsoDate(readSelectedOption(values, 'startDate'));
    const end = parseIsoDate(readSelectedOption(values, 'endDate'));
    // The parsed dates differ in milliseconds, and 86,400,000 of them make a day. The absolute
    // value lets the dates come in either order. February 28 to March 1, 2024 gives 2 days, as the
    // leap day counts; equal dates give 0.
    const days = Math.abs(end - start) / 86_400_000;
    return {
      kind: 'formula',
      summary: `两个日期相差 ${formatSummaryNumber(days, 0)} 天`,
      outputs: [
        scenarioOutput('days', '相差天数', days, '天', 0),
        scenarioOutput('weeks', '约合', days / 7, '周', 2),
        scenarioOutput('hours', '小时数', 24 * days, '小时', 0),
      ],
      formula: '按 UTC 自然日日期差计算，不受夏令时影响',
    };
  },
});
