/** What is owed for a meal, for work, at the meter and at the barrier. */
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';
import {countUp} from '../whole-counts.ts';

/**
 * A bill of 200 with a 10% tip comes to 220; among 4 people that is 55 each, and the tip alone is
 * 20.
 */
export const billSplit = defineScenario({
  id: 'bill-split',
  title: '小费与多人分摊',
  description: '计算包含小费后的账单总额和每人应付金额',
  category: 'life',
  keywords: ['小费', 'AA', '分摊', '账单', '每人'],
  inputs: [
    {id: 'billAmount', label: '账单金额', unit: '元', min: 0},
    {id: 'tipPercent', label: '小费比例', unit: '%', defaultValue: 0, min: 0},
    {id: 'people', label: '人数', unit: '人', defaultValue: 2, min: 1, step: 1},
  ],
  calculate(values) {
    const bill = readRequiredNumber(values, 'billAmount');
    const tip = readRequiredNumber(values, 'tipPercent') / 100;
    const total = bill * (1 + tip);
    // The field demands a whole number of at least 1, so the divisor can't be zero. The share
    // isn't rounded to cents: 100 among 3 shows as 33.33 in the output, and three such amounts
    // make 99.99.
    const share = total / readRequiredNumber(values, 'people');
    return {
      kind: 'formula',
      summary: `每人应付 ${formatSummaryNumber(share)} 元`,
      outputs: [
        scenarioOutput('perPerson', '每人应付', share, '元', 2),
        scenarioOutput('totalAmount', '账单总额', total, '元', 2),
        scenarioOutput('tipAmount', '小费', bill * tip, '元', 2),
      ],
      formula: '每人应付 = 账单金额 × (1 + 小费比例) ÷ 人数',
    };
  },
});

/**
 * 160 hours at 50 make 8000, and 10 hours of overtime at 1.5 times the rate make 750, so the gross
 * pay is 8750.
 */
export const timecardPay = defineScenario({
  id: 'timecard-pay',
  title: '工时与加班工资',
  description: '根据正常工时、加班工时、时薪和加班倍数计算税前工资',
  category: 'life',
  keywords: ['工时', '时薪', '加班', '工资', '考勤'],
  inputs: [
    {id: 'regularHours', label: '正常工时', unit: '小时', min: 0},
    {id: 'hourlyRate', label: '时薪', unit: '元/小时', min: 0},
    {id: 'overtimeHours', label: '加班工时', unit: '小时', defaultValue: 0, min: 0},
    {id: 'overtimeMultiplier', label: '加班工资倍数', defaultValue: 1.5, min: 0, step: 0.1, advanced: true},
  ],
  calculate(values) {
    const rate = readFiniteNumber(values, 'hourlyRate');
    const regular = readFiniteNumber(values, 'regularHours') * rate;
    // The multiplier applies to the whole hourly rate, not to a supplement on top of regular pay:
    // 1.5 pays an overtime hour one and a half times. Overtime hours are therefore entered apart
    // from the regular ones, or they would be paid twice.
    const overtime = readFiniteNumber(values, 'overtimeHours') * rate * readFiniteNumber(values, 'overtimeMultiplier');
    return {
      kind: 'formula',
      summary: `税前工资合计 ${formatSummaryDecimal(regular + overtime, 2)} 元`,
      outputs: [
        scenarioOutput('grossPay', '税前工资', regular + overtime, '元', 2),
        scenarioOutput('regularPay', '正常工时工资', regular, '元', 2),
        scenarioOutput('overtimePay', '加班工资', overtime, '元', 2),
      ],
      formula: '工资 = 正常工时 × 时薪 + 加班工时 × 时薪 × 加班倍数',
      assumptions: ['不包含税费、补贴、休假和地区劳动规则'],
    };
  },
});

/**
 * Readings of 120 and 135.5 make 15.5 m³; at 4 per m³ that is 62, and a fixed fee of 10 brings the
 * bill to 72.
 */
export const householdWaterCost = defineScenario({
  id: 'household-water-cost',
  title: '家庭用水量与水费',
  description: '根据水表读数、每立方米单价和固定费用计算本期水费',
  category: 'life',
  keywords: ['水费', '水表', '用水量', '立方米', '家庭账单'],
  inputs: [
    {id: 'previousWaterM3', label: '上期水表读数', unit: 'm³', min: 0},
    {id: 'currentWaterM3', label: '本期水表读数', unit: 'm³', min: 0},
    {id: 'waterPriceM3', label: '每立方米水价', unit: '元/m³', min: 0},
    {id: 'waterFixedFee', label: '固定费用', unit: '元', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const usage = readFiniteNumber(values, 'currentWaterM3') - readFiniteNumber(values, 'previousWaterM3');
    // `executeScenario` checks each field on its own, so a rule between two readings has to be
    // kept here. Equal readings pass: the usage is zero and only the fixed fee is owed.
    if (usage < 0) fail('本期水表读数不能小于上期读数');
    const metered = usage * readFiniteNumber(values, 'waterPriceM3');
    // The metered part is kept apart from the fixed fee because it is also an output of its own.
    const cost = metered + readFiniteNumber(values, 'waterFixedFee');
    return {
      kind: 'formula',
      summary: `本期用水 ${formatSummaryDecimal(usage)}m³，费用 ${formatSummaryDecimal(cost, 2)} 元`,
      outputs: [
        scenarioOutput('waterCost', '本期水费', cost, '元', 2),
        scenarioOutput('waterUsageM3', '本期用水量', usage, 'm³'),
        scenarioOutput('waterVariableCost', '按量费用', metered, '元', 2),
      ],
      formula: '用水量 = 本期读数 − 上期读数；水费 = 用水量 × 单价 + 固定费用',
      warning: '阶梯水价、污水处理费和税费应按当地账单分别计入单价或固定费用。',
    };
  },
});

/**
 * Works as `householdWaterCost` does, with its own input ids and failure text. Readings of 1000
 * and 1032 at 3 per m³ with a fixed fee of 5 make 96 + 5 = 101.
 */
export const householdGasCost = defineScenario({
  id: 'household-gas-cost',
  title: '家庭燃气用量与费用',
  description: '根据燃气表读数、每立方米单价和固定费用计算本期燃气费',
  category: 'life',
  keywords: ['燃气费', '天然气', '燃气表', '用气量', '家庭账单'],
  inputs: [
    {id: 'previousGasM3', label: '上期燃气表读数', unit: 'm³', min: 0},
    {id: 'currentGasM3', label: '本期燃气表读数', unit: 'm³', min: 0},
    {id: 'gasPriceM3', label: '每立方米燃气价格', unit: '元/m³', min: 0},
    {id: 'gasFixedFee', label: '固定费用', unit: '元', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const usage = readFiniteNumber(values, 'currentGasM3') - readFiniteNumber(values, 'previousGasM3');
    // Checked before any price is applied, since a negative usage would otherwise lower the bill,
    // and could even make it negative.
    if (usage < 0) fail('本期燃气表读数不能小于上期读数');
    const metered = usage * readFiniteNumber(values, 'gasPriceM3');
    const cost = metered + readFiniteNumber(values, 'gasFixedFee');
    return {
      kind: 'formula',
      summary: `本期用气 ${formatSummaryDecimal(usage)}m³，费用 ${formatSummaryDecimal(cost, 2)} 元`,
      outputs: [
        scenarioOutput('gasCost', '本期燃气费', cost, '元', 2),
        scenarioOutput('gasUsageM3', '本期用气量', usage, 'm³'),
        scenarioOutput('gasVariableCost', '按量费用', metered, '元', 2),
      ],
      formula: '用气量 = 本期读数 − 上期读数；燃气费 = 用气量 × 单价 + 固定费用',
      warning: '阶梯气价、基本费和税费应按当地账单分别计入单价或固定费用。',
    };
  },
});

/**
 * With the defaults, 3.2 hours cost 5 for the first hour. The other 132 minutes are 4.4 steps of
 * 30, charged as 5 steps at 2 each, so the fee is 15. A cap of 12 would bring it down to 12.
 */
export const parkingFee = defineScenario({
  id: 'parking-fee',
  title: '停车时长与费用',
  description: '按首段收费、后续计费步长和每日封顶金额估算停车费',
  category: 'life',
  keywords: ['停车费', '停车时长', '按小时', '封顶', '停车场'],
  inputs: [
    {id: 'parkingHours', label: '停车时长', unit: '小时', min: 0},
    {id: 'initialParkingHours', label: '首段包含时长', unit: '小时', defaultValue: 1, min: 0},
    {id: 'initialParkingFee', label: '首段费用', unit: '元', defaultValue: 5, min: 0},
    {id: 'billingIncrementMinutes', label: '后续计费步长', unit: '分钟', defaultValue: 30, min: 1},
    {id: 'incrementParkingFee', label: '每步长费用', unit: '元', defaultValue: 2, min: 0},
    {
      id: 'dailyParkingCap',
      label: '单日封顶金额',
      unit: '元',
      defaultValue: 0,
      min: 0,
      advanced: true,
      description: '填 0 表示不设封顶',
    },
  ],
  calculate(values) {
    const hours = readFiniteNumber(values, 'parkingHours');
    // The first period is charged in full however short the stay, but a stay of zero hours doesn't
    // owe it.
    const firstFee = hours > 0 ? readFiniteNumber(values, 'initialParkingFee') : 0;
    // Time is entered in hours and steps in minutes, hence the 60. `Math.max` stops a stay shorter
    // than the first period from counting as negative time, which would take money off the first
    // fee.
    const furtherMinutes = 60 * Math.max(0, hours - readFiniteNumber(values, 'initialParkingHours'));
    // A step that has begun is charged whole. The field keeps the step at 1 minute or more, so the
    // divisor is never zero.
    const increments = countUp(furtherMinutes / readFiniteNumber(values, 'billingIncrementMinutes'));
    const uncapped = firstFee + increments * readFiniteNumber(values, 'incrementParkingFee');
    const cap = readFiniteNumber(values, 'dailyParkingCap');
    // A cap of 0 stands for no cap, so it must not reach `Math.min`, which would make every stay
    // free. The cap is applied once to the whole stay, however many days that spans; the uncapped
    // sum is still shown as an output.
    const fee = cap > 0 ? Math.min(uncapped, cap) : uncapped;
    return {
      kind: 'formula',
      summary: `预计停车费 ${formatSummaryDecimal(fee, 2)} 元`,
      outputs: [
        scenarioOutput('parkingCost', '预计停车费', fee, '元', 2),
        scenarioOutput('parkingBillingIncrements', '后续计费步数', increments, '次', 0),
        scenarioOutput('parkingUncappedCost', '封顶前费用', uncapped, '元', 2),
      ],
      formula: '费用 = 首段费用 + 向上取整(超出时长 ÷ 计费步长) × 每步长费用，再应用单日封顶',
      assumptions: ['未处理跨日、免费离场时间、分时价格和多次进出规则'],
    };
  },
});
