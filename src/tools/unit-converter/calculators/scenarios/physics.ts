/** Heat, motion and decay. */
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Only sensible heat is worked out, as one product of three inputs. None of them is a divisor, so
 * zero is acceptable for each and simply gives zero heat.
 */
export const heatEnergy = defineScenario({
  id: 'heat-energy',
  title: '质量、比热容与升温热量',
  description: '根据质量、比热容和温差计算显热',
  category: 'science',
  keywords: ['热量', '比热容', '温差', '加热'],
  inputs: [
    {id: 'massKg', label: '质量', unit: 'kg', min: 0},
    {
      id: 'specificHeat',
      label: '比热容',
      unit: 'kJ/(kg·K)',
      defaultValue: 4.186,
      min: 0,
      description: '默认使用水的近似比热容',
    },
    {id: 'deltaT', label: '温差', unit: '°C', min: 0},
  ],
  calculate(values) {
    const mass = readRequiredNumber(values, 'massKg');
    const specificHeat = readRequiredNumber(values, 'specificHeat');
    const deltaT = readRequiredNumber(values, 'deltaT');
    // A temperature difference has the same size in °C and K, so no offset is needed to match the
    // kJ/(kg·K) unit. Heating 2 kg by 50 degrees at 4.186 takes 418.6 kJ; dividing by 3600 kJ per
    // kWh gives about 0.116 kWh.
    const heat = mass * specificHeat * deltaT;
    return {
      kind: 'formula',
      summary: `所需热量约 ${formatSummaryNumber(heat)}kJ`,
      outputs: [scenarioOutput('heatKj', '热量', heat, 'kJ'), scenarioOutput('heatKwh', '热量', heat / 3600, 'kWh')],
      formula: 'Q = m × c × ΔT',
      assumptions: ['未计入相变和环境散热'],
    };
  },
});

/**
 * Kinetic and potential energy are computed apart from the same mass and added only for the total,
 * so each can be shown on its own. Height is relative, so potential energy is measured from
 * whatever level the user takes as zero.
 */
export const mechanicalEnergy = defineScenario({
  id: 'mechanical-energy',
  title: '动能、重力势能与机械能',
  description: '根据质量、速度和高度计算动能、势能与总机械能',
  category: 'science',
  keywords: ['动能', '势能', '机械能', '质量', '速度', '高度'],
  inputs: [
    {id: 'massKg', label: '质量', unit: 'kg', min: 0},
    {id: 'velocityMs', label: '速度', unit: 'm/s', min: 0},
    {id: 'heightM', label: '相对高度', unit: 'm', min: 0},
    {id: 'gravityMs2', label: '重力加速度', unit: 'm/s²', defaultValue: 9.80665, min: 0.001, advanced: true},
  ],
  calculate(values) {
    const mass = readFiniteNumber(values, 'massKg');
    // The exponent binds tighter than the products, so only the velocity is squared. 2 kg at 3 m/s
    // gives 0.5 × 2 × 9 = 9 J.
    const kinetic = 0.5 * mass * readFiniteNumber(values, 'velocityMs') ** 2;
    // The same 2 kg at a height of 5 m under 9.80665 m/s² adds 98.0665 J, for a total of 107.0665
    // J.
    const potential = mass * readFiniteNumber(values, 'gravityMs2') * readFiniteNumber(values, 'heightM');
    return {
      kind: 'formula',
      summary: `总机械能 ${formatSummaryDecimal(kinetic + potential)}J`,
      outputs: [
        scenarioOutput('kineticEnergyJ', '动能', kinetic, 'J'),
        scenarioOutput('potentialEnergyJ', '重力势能', potential, 'J'),
        scenarioOutput('mechanicalEnergyJ', '总机械能', kinetic + potential, 'J'),
      ],
      formula: '动能 = ½mv²；重力势能 = mgh',
    };
  },
});

/**
 * Time and speed are each taken straight from height and gravity, so neither depends on the
 * other's result. A height of zero gives zero for both.
 */
export const freeFall = defineScenario({
  id: 'free-fall',
  title: '自由落体时间与末速度',
  description: '根据下落高度和重力加速度计算理想自由落体时间与速度',
  category: 'science',
  keywords: ['自由落体', '下落时间', '末速度', '重力', '物理'],
  inputs: [
    {id: 'heightM', label: '下落高度', unit: 'm', min: 0},
    {id: 'gravityMs2', label: '重力加速度', unit: 'm/s²', defaultValue: 9.80665, min: 0.001, advanced: true},
  ],
  calculate(values) {
    const height = readFiniteNumber(values, 'heightM');
    const gravity = readFiniteNumber(values, 'gravityMs2');
    // Gravity is the divisor here, and its declared minimum of 0.001 is what keeps it above zero.
    // A fall of 20 m at 9.80665 m/s² takes the root of about 4.079, or 2.02 s.
    const seconds = Math.sqrt((2 * height) / gravity);
    // This equals gravity times the fall time. For the 20 m fall it is the root of 392.266, about
    // 19.81 m/s.
    const speed = Math.sqrt(2 * gravity * height);
    return {
      kind: 'formula',
      summary: `下落时间 ${formatSummaryDecimal(seconds)} 秒，末速度 ${formatSummaryDecimal(speed)}m/s`,
      outputs: [
        scenarioOutput('fallTimeSeconds', '下落时间', seconds, '秒'),
        scenarioOutput('impactSpeedMs', '理论末速度', speed, 'm/s'),
      ],
      formula: 't = √(2h/g)；v = √(2gh)',
      assumptions: ['初速度为 0，忽略空气阻力和重力随高度变化'],
    };
  },
});

/**
 * Elapsed time and half-life may be in any time unit as long as both use the same one, because
 * only their quotient enters the calculation.
 */
export const halfLife = defineScenario({
  id: 'half-life',
  title: '半衰期与剩余量',
  description: '根据初始量、经过时间和半衰期计算剩余量与衰减比例',
  category: 'science',
  keywords: ['半衰期', '衰减', '剩余量', '指数', '科学'],
  inputs: [
    {id: 'initialAmount', label: '初始量', unit: '单位', min: 0},
    {id: 'elapsedTime', label: '经过时间', unit: '时间单位', min: 0},
    {id: 'halfLife', label: '半衰期', unit: '相同时间单位', min: 0.001},
  ],
  calculate(values) {
    const initial = readFiniteNumber(values, 'initialAmount');
    const periods = readFiniteNumber(values, 'elapsedTime') / readFiniteNumber(values, 'halfLife');
    // The exponent need not be whole, so decay between full half-lives is covered as well.
    // Starting from 100 with 15 elapsed and a half-life of 5, there are 3 periods and 100 × 0.125
    // = 12.5 remains.
    const remaining = initial * 0.5 ** periods;
    // An initial amount of zero would make this 0 / 0 and yield NaN, so the share is set to 0 in
    // that case.
    const percent = initial === 0 ? 0 : (remaining / initial) * 100;
    return {
      kind: 'formula',
      summary: `剩余量 ${formatSummaryDecimal(remaining)}，为初始量的 ${formatSummaryDecimal(percent, 3)}%`,
      outputs: [
        scenarioOutput('remainingAmount', '剩余量', remaining, '单位'),
        scenarioOutput('remainingPercent', '剩余比例', percent, '%', 3),
        scenarioOutput('halfLifePeriods', '经过半衰期数', periods, '个'),
      ],
      formula: '剩余量 = 初始量 × (1/2)^(经过时间 ÷ 半衰期)',
    };
  },
});
