/** Alternating current, in one phase and in three. */
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readOptionValue, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Relates voltage, current, power and power factor for alternating current, and estimates the
 * voltage lost along a cable. Apparent power in kVA is the common ground: the single-phase and
 * three-phase scenarios build it from volts and amps, the power-factor scenario takes it as input,
 * and the transformer scenario runs the relation backwards to find current. Active power is always
 * apparent power times the factor. The transformer and cable scenarios also share one list of
 * phase choices, whose values their calculations compare against.
 */
export const singlePhasePower = defineScenario({
  id: 'single-phase-power',
  title: '单相电功率、电流计算',
  description: '根据电压、电流和功率因数计算单相有功功率',
  category: 'electrical',
  keywords: ['单相', '220V', '电流', '功率', '安培', '瓦'],
  inputs: [
    {id: 'voltageV', label: '电压', unit: 'V', defaultValue: 220, min: 0},
    {id: 'currentA', label: '电流', unit: 'A', min: 0},
    {
      id: 'powerFactor',
      label: '功率因数',
      defaultValue: 1,
      min: 0.01,
      max: 1,
      step: 0.01,
      advanced: true,
      description: '不确定时查看设备铭牌；纯阻性负载接近 1',
    },
  ],
  calculate(values) {
    // Volts times amps is VA, so dividing by 1000 gives kVA. 220 V at 10 A is 2.2 kVA, and a power
    // factor of 0.9 leaves 1.98 kW of active power.
    const apparent = (readRequiredNumber(values, 'voltageV') * readRequiredNumber(values, 'currentA')) / 1000;
    const active = apparent * readRequiredNumber(values, 'powerFactor');
    return {
      kind: 'formula',
      summary: `有功功率约 ${formatSummaryNumber(active)}kW`,
      outputs: [
        scenarioOutput('activeKw', '有功功率', active, 'kW'),
        scenarioOutput('apparentKva', '视在功率', apparent, 'kVA'),
      ],
      formula: '单相有功功率(kW) = 电压(V) × 电流(A) × 功率因数 ÷ 1000',
      warning: '计算结果不可直接用于电线、断路器或施工选型。',
    };
  },
});

export const threePhasePower = defineScenario({
  id: 'three-phase-power',
  title: '平衡三相功率计算',
  description: '根据线电压、电流和功率因数计算平衡三相功率',
  category: 'electrical',
  keywords: ['三相', '380V', '功率', '电流', 'kVA', 'MW'],
  inputs: [
    {id: 'lineVoltageV', label: '线电压', unit: 'V', defaultValue: 380, min: 0},
    {id: 'currentA', label: '每相线电流', unit: 'A', min: 0},
    {id: 'powerFactor', label: '功率因数', defaultValue: 0.9, min: 0.01, max: 1, step: 0.01},
  ],
  calculate(values) {
    const voltage = readRequiredNumber(values, 'lineVoltageV');
    const current = readRequiredNumber(values, 'currentA');
    const factor = readRequiredNumber(values, 'powerFactor');
    // The √3 holds for line voltage and line current in a balanced load; using phase voltage here
    // would understate the power. 380 V at 10 A gives about 6.58 kVA.
    const apparent = (Math.sqrt(3) * voltage * current) / 1000;
    // Active and reactive power are the two legs of a right triangle whose hypotenuse is apparent
    // power, hence the √(1 − factor²) in the reactive output. A factor above 1 would make that
    // root NaN, so the input's maximum of 1 matters. At 0.9, 6.58 kVA splits into about 5.92 kW
    // and 2.87 kvar.
    const active = apparent * factor;
    return {
      kind: 'formula',
      summary: `三相有功功率约 ${formatSummaryNumber(active)}kW`,
      outputs: [
        scenarioOutput('activeKw', '有功功率', active, 'kW'),
        scenarioOutput('apparentKva', '视在功率', apparent, 'kVA'),
        scenarioOutput('reactiveKvar', '无功功率', apparent * Math.sqrt(1 - factor ** 2), 'kvar'),
      ],
      formula: '平衡三相有功功率 = √3 × 线电压 × 线电流 × 功率因数',
      assumptions: ['三相电压、电流和功率因数平衡'],
      warning: '计算结果不可直接用于电线、断路器或施工选型。',
    };
  },
});

export const kvaPowerFactor = defineScenario({
  id: 'kva-power-factor',
  title: 'kVA、kW 与功率因数',
  description: '由视在功率和功率因数计算有功、无功功率',
  category: 'data-center',
  keywords: ['kVA', 'kW', 'MVA', 'MW', '功率因数', 'kvar', 'UPS'],
  inputs: [
    {id: 'apparentKva', label: '视在功率', unit: 'kVA', min: 0, placeholder: '例如 1000'},
    {id: 'powerFactor', label: '功率因数', defaultValue: 0.9, min: 0.01, max: 1, step: 0.01},
  ],
  calculate(values) {
    const apparent = readRequiredNumber(values, 'apparentKva');
    const factor = readRequiredNumber(values, 'powerFactor');
    // 1000 kVA at 0.9 gives 900 kW and about 436 kvar. The two do not add up to the apparent power
    // because they combine as squares.
    const active = apparent * factor;
    return {
      kind: 'formula',
      summary: `${formatSummaryNumber(apparent)}kVA 在功率因数 ${factor} 时为 ${formatSummaryNumber(active)}kW`,
      outputs: [
        scenarioOutput('activeKw', '有功功率', active, 'kW'),
        scenarioOutput('reactiveKvar', '无功功率', apparent * Math.sqrt(1 - factor ** 2), 'kvar'),
        scenarioOutput('apparentKva', '视在功率', apparent, 'kVA'),
      ],
      formula: 'kW = kVA × 功率因数；kvar = √(kVA² − kW²)',
    };
  },
});

/**
 * The value strings are matched literally in the calculations below, so renaming one here without
 * changing those comparisons would silently select the single-phase path.
 */
const phaseOptions = [
  {value: 'single', label: '单相'},
  {value: 'three', label: '三相'},
] as const;

export const transformerCurrent = defineScenario({
  id: 'transformer-current',
  title: '变压器 kVA 与负载电流',
  description: '根据视在功率、电压和相制计算单相或三相线电流',
  category: 'electrical',
  keywords: ['变压器', 'kVA', '电流', '单相', '三相', '配电'],
  inputs: [
    {id: 'apparentKva', label: '视在功率', unit: 'kVA', min: 0.001},
    {id: 'voltageV', label: '额定电压', unit: 'V', defaultValue: 400, min: 0.001},
    {id: 'phaseType', label: '相制', defaultValue: 'three', options: phaseOptions},
  ],
  calculate(values) {
    const apparent = readFiniteNumber(values, 'apparentKva');
    const voltage = readFiniteNumber(values, 'voltageV');
    // Anything other than 'three' is handled as single-phase. The flag picks both the divisor and
    // the formula text, keeping the explanation in step with the number.
    const threePhase = readOptionValue(values, 'phaseType') === 'three';
    // kVA becomes VA before dividing by volts. 1000 kVA at 400 V draws about 1443 A in three-phase
    // and 2500 A in single-phase. Voltage must be above zero, which the input's minimum covers.
    const current = (apparent * 1000) / (threePhase ? Math.sqrt(3) * voltage : voltage);
    return {
      kind: 'formula',
      summary: `额定线电流约 ${formatSummaryDecimal(current)}A`,
      outputs: [
        scenarioOutput('currentA', '线电流', current, 'A'),
        scenarioOutput('apparentKva', '视在功率', apparent, 'kVA'),
      ],
      formula: threePhase ? '三相电流 = kVA × 1000 ÷ (√3 × 线电压)' : '单相电流 = kVA × 1000 ÷ 电压',
      warning: '不可仅凭该结果选择变压器、电缆、开关或保护装置。',
    };
  },
});

export const cableVoltageDrop = defineScenario({
  id: 'cable-voltage-drop',
  title: '电缆压降估算',
  description: '根据导体材料、长度、电流和截面积估算线路电阻与压降',
  category: 'electrical',
  keywords: ['电缆', '压降', '铜线', '铝线', '截面积', '电阻'],
  inputs: [
    {id: 'currentA', label: '负载电流', unit: 'A', min: 0},
    {id: 'cableLengthM', label: '单程长度', unit: 'm', min: 0},
    {id: 'crossSectionMm2', label: '导体截面积', unit: 'mm²', min: 0.001},
    {id: 'voltageV', label: '系统电压', unit: 'V', defaultValue: 230, min: 0.001, advanced: true},
    {
      id: 'conductorMaterial',
      label: '导体材料',
      defaultValue: 'copper',
      advanced: true,
      options: [
        {value: 'copper', label: '铜'},
        {value: 'aluminum', label: '铝'},
      ],
    },
    {id: 'phaseType', label: '相制', defaultValue: 'single', advanced: true, options: phaseOptions},
  ],
  calculate(values) {
    const current = readFiniteNumber(values, 'currentA');
    const length = readFiniteNumber(values, 'cableLengthM');
    const section = readFiniteNumber(values, 'crossSectionMm2');
    // Resistivity in Ω·mm²/m, so length must stay in metres and cross-section in mm². The same two
    // figures are quoted in the assumptions text and have to change together with these.
    const resistivity = readOptionValue(values, 'conductorMaterial') === 'aluminum' ? 0.0282 : 0.0175;
    // The length entered is one way. Single-phase current travels out and back, doubling the
    // conductor, while in a balanced three-phase system the line-to-line drop is √3 times that of
    // one conductor.
    const phaseFactor = readOptionValue(values, 'phaseType') === 'three' ? Math.sqrt(3) : 2;
    // 20 A over 50 m of 4 mm² copper, single-phase, gives 2 × 20 × 50 × 0.0175 / 4 = 8.75 V, about
    // 3.8% of 230 V. The resistance output repeats this without the current instead of dividing
    // the drop by it, so it still works at zero load: 0.4375 Ω here.
    const drop = (phaseFactor * current * length * resistivity) / section;
    const percent = (drop / readFiniteNumber(values, 'voltageV')) * 100;
    return {
      kind: 'estimate',
      summary: `估算压降 ${formatSummaryDecimal(drop)}V（${formatSummaryDecimal(percent, 2)}%）`,
      outputs: [
        scenarioOutput('voltageDropV', '电压降', drop, 'V'),
        scenarioOutput('voltageDropPercent', '压降比例', percent, '%', 2),
        scenarioOutput('loopResistanceOhm', '等效线路电阻', (phaseFactor * length * resistivity) / section, 'Ω'),
      ],
      formula: '压降 = 相制系数 × 电流 × 单程长度 × 电阻率 ÷ 截面积',
      assumptions: ['使用 20°C 时铜 0.0175、铝 0.0282Ω·mm²/m 的近似电阻率', '未计入电抗、温升、接头和谐波影响'],
      warning: '仅作压降初算，不可替代当地电气规范和专业选型。',
    };
  },
});
