/** Water on its way: motors, pumps, pipes and tanks. */
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * Torque is power divided by angular speed, with the unit conversions folded into one constant.
 */
export const motorTorque = defineScenario({
  id: 'motor-torque',
  title: '电机功率、转速与扭矩',
  description: '根据轴功率和转速计算输出扭矩',
  category: 'engineering',
  keywords: ['电机', '扭矩', '转速', 'rpm', 'kW'],
  inputs: [
    {id: 'powerKw', label: '轴功率', unit: 'kW', min: 0},
    {id: 'rpm', label: '转速', unit: 'rpm', min: 0},
  ],
  calculate(values) {
    // For kW and rpm the conversion factor is 60000 / 2π, about 9549.3, used here as the customary
    // 9550. A 1.5 kW motor at 1500 rpm gives 9.55 N·m. Zero power is fine, but a speed of zero is
    // ruled out as the divisor.
    const torque =
      (9550 * readRequiredNumber(values, 'powerKw')) / readRequiredNumber(values, 'rpm', {allowZero: false});
    return {
      kind: 'formula',
      summary: `输出扭矩约 ${formatSummaryNumber(torque)}N·m`,
      outputs: [scenarioOutput('torqueNm', '扭矩', torque, 'N·m')],
      formula: '扭矩(N·m) ≈ 9550 × 功率(kW) ÷ 转速(rpm)',
    };
  },
});

/**
 * One flow in m³/s is computed and then scaled to both displayed units, so the two outputs cannot
 * drift apart.
 */
export const pipeFlow = defineScenario({
  id: 'pipe-flow',
  title: '管径、流速与流量',
  description: '按圆管截面积和平均流速计算体积流量',
  category: 'engineering',
  keywords: ['管径', '流量', '流速', '管道'],
  inputs: [
    {id: 'diameterMm', label: '管道内径', unit: 'mm', min: 0},
    {id: 'velocityMs', label: '平均流速', unit: 'm/s', min: 0},
  ],
  calculate(values) {
    // The diameter has to be in metres before it is squared; converting after the square would
    // need a factor of a million instead of a thousand.
    const diameter = readRequiredNumber(values, 'diameterMm') / 1000;
    // Circle area times mean velocity. A 100 mm bore at 1 m/s has an area of about 0.00785 m²,
    // giving 28.27 m³/h and 7.85 L/s.
    const flowPerSecond = ((Math.PI * diameter ** 2) / 4) * readRequiredNumber(values, 'velocityMs');
    return {
      kind: 'formula',
      summary: `体积流量约 ${formatSummaryNumber(3600 * flowPerSecond)}m³/h`,
      outputs: [
        scenarioOutput('flowM3h', '体积流量', 3600 * flowPerSecond, 'm³/h'),
        scenarioOutput('flowLs', '升/秒', 1000 * flowPerSecond, 'L/s'),
      ],
      formula: '流量 = π × 内径² ÷ 4 × 平均流速',
      assumptions: ['使用管道内径和截面平均流速'],
    };
  },
});

/** In N/m³: 1000 kg/m³ under standard gravity. */
const WATER_SPECIFIC_WEIGHT = 9806.65;

/**
 * Hydraulic power is what the water gains; shaft power is larger by the pump's efficiency. The
 * fluid is fixed as water through the constant above, so another density would need a change
 * there.
 */
export const pumpPower = defineScenario({
  id: 'pump-power',
  title: '泵流量、扬程与轴功率',
  description: '根据水流量、扬程和效率估算泵轴功率',
  category: 'engineering',
  keywords: ['水泵', '扬程', '流量', '功率', '效率'],
  inputs: [
    {id: 'flowM3h', label: '流量', unit: 'm³/h', min: 0},
    {id: 'headM', label: '扬程', unit: 'm', min: 0},
    percentInput('efficiency', '泵效率', 70),
  ],
  calculate(values) {
    // The specific weight in N/m³ times m³/s times metres gives watts only if the flow is per
    // second.
    const flowPerSecond = readRequiredNumber(values, 'flowM3h') / 3600;
    const head = readRequiredNumber(values, 'headM');
    // The lower bound of 0.1 % keeps the fraction at 0.001 or more, so dividing by it stays
    // finite.
    const efficiency = readRequiredNumber(values, 'efficiency', {min: 0.1}) / 100;
    // The last division turns watts into kilowatts. 36 m³/h is 0.01 m³/s; lifted 20 m that is
    // 1961.33 W, and at 70 % efficiency about 2.80 kW at the shaft. Multiplying by the efficiency
    // again, as the second output does, recovers the 1.96 kW of hydraulic power.
    const shaftPower = (WATER_SPECIFIC_WEIGHT * flowPerSecond * head) / efficiency / 1000;
    return {
      kind: 'estimate',
      summary: `所需轴功率约 ${formatSummaryNumber(shaftPower)}kW`,
      outputs: [
        scenarioOutput('shaftPowerKw', '轴功率', shaftPower, 'kW'),
        scenarioOutput('hydraulicPowerKw', '水力功率', shaftPower * efficiency, 'kW'),
      ],
      formula: '轴功率 = 密度 × g × 流量 × 扬程 ÷ 效率',
      assumptions: ['介质按常温水计算', '未计入电机及传动损失'],
    };
  },
});

export const cylinderVolume = defineScenario({
  id: 'cylinder-volume',
  title: '圆柱体体积与容量',
  description: '根据内径和高度计算圆柱容器容量',
  category: 'engineering',
  keywords: ['圆柱', '容器', '水箱', '体积', '容量'],
  inputs: [
    {id: 'diameterM', label: '内径', unit: 'm', min: 0},
    {id: 'heightM', label: '有效高度', unit: 'm', min: 0},
  ],
  calculate(values) {
    const diameter = readRequiredNumber(values, 'diameterM');
    const height = readRequiredNumber(values, 'heightM');
    // Both lengths are already in metres, so no scaling comes before the square. A diameter of 2 m
    // and a height of 1.5 m give about 4.712 m³, or 4712 L.
    const volume = ((Math.PI * diameter ** 2) / 4) * height;
    return {
      kind: 'formula',
      summary: `容积约 ${formatSummaryNumber(volume)}m³`,
      outputs: [
        scenarioOutput('volumeM3', '体积', volume, 'm³'),
        scenarioOutput('volumeLiter', '容量', 1000 * volume, 'L'),
      ],
      formula: '体积 = π × 内径² ÷ 4 × 高度',
    };
  },
});

/**
 * Filling and draining share this calculation, because only the volume moved and the steady rate
 * matter.
 */
export const waterTankTime = defineScenario({
  id: 'water-tank-time',
  title: '水箱注满或排空时间',
  description: '根据水箱容积和实际流量计算所需时间',
  category: 'life',
  keywords: ['水箱', '蓄水池', '注水', '排水', '流量', '时间'],
  inputs: [
    {id: 'tankVolumeLiters', label: '水箱容积', unit: 'L', min: 0},
    {id: 'flowLiterMinute', label: '实际流量', unit: 'L/min', min: 0.001},
    percentInput('flowEfficiency', '有效流量比例', 100, true),
  ],
  calculate(values) {
    const volume = readFiniteNumber(values, 'tankVolumeLiters');
    const flow = readFiniteNumber(values, 'flowLiterMinute');
    // The fraction multiplies the flow inside the divisor, so it has to be positive; the flow
    // itself relies on its declared minimum of 0.001.
    const efficiency = readFiniteNumber(values, 'flowEfficiency', {positive: true}) / 100;
    // Litres over litres per minute gives minutes. 1000 L at 20 L/min with 80 % effective is 1000
    // / 16 = 62.5 minutes.
    const minutes = volume / (flow * efficiency);
    return {
      kind: 'estimate',
      summary: `预计需要 ${formatSummaryDecimal(minutes)} 分钟`,
      outputs: [
        scenarioOutput('durationMinutes', '所需时间', minutes, '分钟'),
        scenarioOutput('durationHours', '折合小时', minutes / 60, '小时'),
      ],
      formula: '时间 = 容积 ÷ (流量 × 有效流量比例)',
      assumptions: ['流量在整个过程中保持稳定'],
    };
  },
});
