/** Money over time: savings and loans. */
import {difference} from '../difference.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';
import {countUp} from '../whole-counts.ts';

/**
 * Projects savings and loans under a fixed interest rate. The plan holds a starting balance, a
 * deposit per month and a monthly rate as a fraction, so callers divide the annual percentage by
 * 100 and then by 12. balanceAfter moves a plan forward by a number of months, and monthsUntil
 * solves the same equation backwards for a goal. Compound interest uses the first, while the
 * savings goal runs monthsUntil and feeds its answer to balanceAfter. Loan payments and the
 * comparison of compounding frequencies do their own arithmetic.
 */
type SavingsPlan = {start: number; deposit: number; rate: number};

/** `log1p` and `expm1` stay accurate at the small rates where (1 + rate) ** months − 1 is mostly rounding error. */
function balanceAfter(months: number, {start, deposit, rate}: SavingsPlan) {
  // With no interest the deposit term below would be 0 / 0, so this branch adds up deposits
  // directly: 1000 plus 12 deposits of 100 is 2200.
  if (rate === 0) return start + deposit * months;
  const exponent = months * Math.log1p(rate);
  // The start grows for the whole period, while deposits form a series in which the last one earns
  // nothing, meaning they arrive at month end. With 1000, 100 a month and a rate of 0.01, 12
  // months give 1126.83 + 1268.25 = 2395.08.
  return start * Math.exp(exponent) + deposit * (Math.expm1(exponent) / rate);
}

export const compoundInterest = defineScenario({
  id: 'compound-interest',
  title: '复利与定期投入',
  description: '计算本金和每月投入在固定收益率下的增长',
  category: 'life',
  keywords: ['复利', '利息', '定投', '本金'],
  inputs: [
    {id: 'principal', label: '初始本金', unit: '元', min: 0},
    {id: 'annualRate', label: '年利率', unit: '%', defaultValue: 3, min: 0, step: 0.1},
    {id: 'years', label: '期限', unit: '年', defaultValue: 10, min: 0, step: 1},
    {id: 'monthlyContribution', label: '每月投入', unit: '元', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const principal = readRequiredNumber(values, 'principal');
    // An annual 3% becomes 0.0025 a month, a nominal rate split evenly and not a twelfth root.
    const rate = readRequiredNumber(values, 'annualRate') / 100 / 12;
    const months = 12 * readRequiredNumber(values, 'years');
    const contribution = readRequiredNumber(values, 'monthlyContribution');
    const futureValue = balanceAfter(months, {start: principal, deposit: contribution, rate});
    // Uses the same months as the projection, so subtracting it from the future value leaves
    // interest alone.
    const invested = principal + contribution * months;
    return {
      kind: 'estimate',
      summary: `期末金额约 ${formatSummaryNumber(futureValue)} 元`,
      outputs: [
        scenarioOutput('futureValue', '期末金额', futureValue, '元', 2),
        scenarioOutput('totalInvested', '累计投入', invested, '元', 2),
        scenarioOutput('interest', '收益', difference(futureValue, invested), '元', 2),
      ],
      formula: '按月复利，并假设每月月末投入',
      warning: '仅作数学演示，不代表任何投资收益承诺。',
    };
  },
});

export const loanPayment = defineScenario({
  id: 'loan-payment',
  title: '贷款月供与总利息',
  description: '按等额本息公式计算固定利率贷款月供',
  category: 'life',
  keywords: ['贷款', '月供', '等额本息', '利息'],
  inputs: [
    {id: 'principal', label: '贷款本金', unit: '元', min: 0},
    {id: 'annualRate', label: '年利率', unit: '%', min: 0, step: 0.01},
    {id: 'months', label: '还款期数', unit: '月', min: 1, step: 1},
  ],
  calculate(values) {
    const principal = readRequiredNumber(values, 'principal');
    const rate = readRequiredNumber(values, 'annualRate') / 100 / 12;
    const months = readRequiredNumber(values, 'months');
    // The negated expm1 equals 1 − (1 + rate)^−months, the usual annuity denominator, without
    // losing digits at small rates. At zero rate it would be 0 / 0, so the principal is split
    // evenly. Borrowing 10,000 at 12% a year over 12 months costs about 888.49 a month, or 661.85
    // in interest.
    const payment = rate === 0 ? principal / months : principal * (rate / -Math.expm1(-months * Math.log1p(rate)));
    const total = payment * months;
    return {
      kind: 'formula',
      summary: `每月还款约 ${formatSummaryNumber(payment)} 元`,
      outputs: [
        scenarioOutput('monthlyPayment', '月供', payment, '元', 2),
        scenarioOutput('totalPayment', '还款总额', total, '元', 2),
        scenarioOutput('totalInterest', '总利息', difference(total, principal), '元', 2),
      ],
      formula: '采用固定利率等额本息公式',
      warning: '不包含手续费、保险费和利率调整。',
    };
  },
});

/**
 * Inverts balanceAfter. Writing g for (1 + rate)^months, goal = start × g + deposit × (g − 1) /
 * rate rearranges to g − 1 = (goal − start) × rate / (start × rate + deposit), and logarithms then
 * give the months. Any change to deposit timing in one function has to be made in the other.
 */
function monthsUntil(goal: number, {start, deposit, rate}: SavingsPlan) {
  // A goal already met needs no months; going on would give a zero or negative count.
  if (goal <= start) return 0;
  // log1p(0) is 0, so the general formula would divide zero by zero. This branch needs a nonzero
  // deposit, which the input's 0.001 minimum provides.
  if (rate === 0) return countUp((goal - start) / deposit);
  // From nothing, with 100 a month at 0.01, a goal of 1200 gives log1p(0.12) / log1p(0.01), about
  // 11.39, before countUp.
  return countUp(Math.log1p(((goal - start) * rate) / (start * rate + deposit)) / Math.log1p(rate));
}

export const savingsGoal = defineScenario({
  id: 'savings-goal',
  title: '储蓄目标所需时间',
  description: '根据当前金额、每月存款和预期年利率估算达到目标的月份',
  category: 'life',
  keywords: ['储蓄', '存钱', '目标', '每月存款', '多久'],
  inputs: [
    {id: 'savingsGoal', label: '目标金额', unit: '元', min: 0},
    {id: 'currentSavings', label: '当前金额', unit: '元', defaultValue: 0, min: 0},
    {id: 'monthlySavings', label: '每月存入', unit: '元', min: 0.001},
    {id: 'annualRate', label: '预期年利率', unit: '%', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const plan = {
      start: readFiniteNumber(values, 'currentSavings'),
      deposit: readFiniteNumber(values, 'monthlySavings'),
      rate: readFiniteNumber(values, 'annualRate') / 100 / 12,
    };
    // The same plan object goes into balanceAfter below, so the projected balance belongs to
    // exactly this month count.
    const months = monthsUntil(readFiniteNumber(values, 'savingsGoal'), plan);
    return {
      kind: 'estimate',
      summary: `预计需要 ${months} 个月达到目标`,
      outputs: [
        scenarioOutput('monthsToGoal', '所需月份', months, '月', 0),
        scenarioOutput('yearsToGoal', '折合年数', months / 12, '年', 2),
        scenarioOutput('projectedBalance', '届时余额', balanceAfter(months, plan), '元', 2),
      ],
      formula: '每月余额 = 上月余额 × (1 + 月利率) + 每月存入',
      assumptions: ['每月月底存入固定金额，利率保持不变', '不代表任何实际收益承诺'],
    };
  },
});

export const interestEffectiveRate = defineScenario({
  id: 'interest-effective-rate',
  title: '单利、复利与实际年利率',
  description: '比较单利和不同复利频率下的终值与实际年利率',
  category: 'life',
  keywords: ['单利', '复利', '实际年利率', 'EAR', '利息'],
  inputs: [
    {id: 'principal', label: '本金', unit: '元', min: 0},
    {id: 'annualRate', label: '名义年利率', unit: '%', min: 0},
    {id: 'years', label: '期限', unit: '年', min: 0},
    {
      id: 'compoundsPerYear',
      label: '每年复利次数',
      defaultValue: '12',
      advanced: true,
      options: [
        {value: '1', label: '每年'},
        {value: '4', label: '每季度'},
        {value: '12', label: '每月'},
        {value: '365', label: '每日'},
      ],
    },
  ],
  calculate(values) {
    const principal = readFiniteNumber(values, 'principal');
    const rate = readFiniteNumber(values, 'annualRate') / 100;
    const years = readFiniteNumber(values, 'years');
    const periods = readFiniteNumber(values, 'compoundsPerYear');
    // 10,000 at a nominal 12% compounded monthly becomes 11,268.25 after one year, against 11,200
    // with simple interest.
    const compounded = principal * (1 + rate / periods) ** (periods * years);
    // Growth over a single year, independent of principal and term: 12% monthly is about 12.683%.
    // With one period a year it equals the nominal rate.
    const effectiveRate = ((1 + rate / periods) ** periods - 1) * 100;
    return {
      kind: 'formula',
      summary: `复利终值 ${formatSummaryDecimal(compounded, 2)} 元，实际年利率 ${formatSummaryDecimal(effectiveRate, 3)}%`,
      outputs: [
        scenarioOutput('simpleFinalValue', '单利终值', principal * (1 + rate * years), '元', 2),
        scenarioOutput('compoundFinalValue', '复利终值', compounded, '元', 2),
        scenarioOutput('effectiveAnnualRate', '实际年利率', effectiveRate, '%', 3),
      ],
      formula: '单利 A=P(1+rt)；复利 A=P(1+r/m)^(mt)；EAR=(1+r/m)^m−1',
    };
  },
});
