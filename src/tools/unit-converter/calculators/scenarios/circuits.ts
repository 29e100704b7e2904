/** Resistors, capacitors and what they do together. */
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Voltage and current together fix both results, resistance as their quotient and power as their
 * product. At 12 V and 0.5 A the resistance is 24 Ω and the power 6 W.
 */
export const ohmsLaw = defineScenario({
  id: 'ohms-law',
  title: '欧姆定律与电阻功耗',
  description: '根据电压和电流计算电阻与功率',
  category: 'electrical',
  keywords: ['欧姆定律', '电阻', '电压', '电流', '功率'],
  inputs: [
    {id: 'voltageV', label: '电压', unit: 'V', min: 0},
    {id: 'currentA', label: '电流', unit: 'A', min: 0},
  ],
  calculate(values) {
    const voltage = readRequiredNumber(values, 'voltageV');
    // Current is the divisor for resistance, so zero is refused even though the power alone could
    // be computed. Zero voltage is accepted and gives 0 Ω and 0 W.
    const current = readRequiredNumber(values, 'currentA', {allowZero: false});
    const resistance = voltage / current;
    const power = voltage * current;
    return {
      kind: 'formula',
      summary: `电阻为 ${formatSummaryNumber(resistance)}Ω，功率为 ${formatSummaryNumber(power)}W`,
      outputs: [scenarioOutput('resistanceOhm', '电阻', resistance, 'Ω'), scenarioOutput('powerW', '功率', power, 'W')],
      formula: 'R = U ÷ I；P = U × I',
    };
  },
});

/**
 * The equivalent of two parallel resistors is their product over their sum, which lies below the
 * smaller of two positive values. 100 Ω beside 300 Ω gives 30,000 ÷ 400 = 75 Ω.
 */
export const parallelResistance = defineScenario({
  id: 'parallel-resistance',
  title: '两个电阻并联',
  description: '计算两个电阻并联后的等效电阻',
  category: 'electrical',
  keywords: ['并联电阻', '等效电阻', '欧姆'],
  inputs: [
    {id: 'r1', label: '电阻 R1', unit: 'Ω', min: 0},
    {id: 'r2', label: '电阻 R2', unit: 'Ω', min: 0},
  ],
  calculate(values) {
    const r1 = readRequiredNumber(values, 'r1');
    const r2 = readRequiredNumber(values, 'r2');
    // A resistor of 0 Ω shorts the pair, so the answer is 0. The explicit test matters when both
    // are zero: the general expression would then be 0 ÷ 0 and yield NaN.
    const equivalent = r1 === 0 || r2 === 0 ? 0 : (r1 * r2) / (r1 + r2);
    return {
      kind: 'formula',
      summary: `等效电阻为 ${formatSummaryNumber(equivalent)}Ω`,
      outputs: [scenarioOutput('equivalentOhm', '等效电阻', equivalent, 'Ω')],
      formula: 'R = R1 × R2 ÷ (R1 + R2)',
    };
  },
});

/**
 * The resistor has to drop whatever voltage the LED does not, at the LED's current. The defaults
 * of 5 V, 2 V and 20 mA leave 3 V, which gives 150 Ω and 0.06 W, with a suggested rating of 0.12
 * W.
 */
export const ledSeriesResistor = defineScenario({
  id: 'led-series-resistor',
  title: 'LED 串联限流电阻',
  description: '根据电源电压、LED 正向压降和目标电流计算限流电阻与耗散功率',
  category: 'electrical',
  keywords: ['LED', '限流电阻', '发光二极管', '正向压降', '电阻功率'],
  inputs: [
    {id: 'supplyVoltageV', label: '电源电压', unit: 'V', defaultValue: 5, min: 0.001},
    {id: 'forwardVoltageV', label: 'LED 正向压降', unit: 'V', defaultValue: 2, min: 0},
    {id: 'ledCurrentMa', label: '目标 LED 电流', unit: 'mA', defaultValue: 20, min: 0.001},
  ],
  calculate(values) {
    const supply = readFiniteNumber(values, 'supplyVoltageV');
    const forward = readFiniteNumber(values, 'forwardVoltageV');
    // The resistor needs a positive voltage across it. Equal voltages would give 0 Ω, thus no
    // current limiting, and a larger forward voltage would give negative resistance and power.
    if (forward >= supply) fail('LED 正向压降必须小于电源电压');
    // Milliamperes become amperes so that the next two steps yield ohms and watts. The input's
    // minimum of 0.001 mA keeps this divisor above zero.
    const current = readFiniteNumber(values, 'ledCurrentMa') / 1000;
    const resistance = (supply - forward) / current;
    // This is the heat in the resistor alone, so it uses the remaining voltage and not the full
    // supply. The suggested rating in the outputs doubles it as a margin.
    const power = (supply - forward) * current;
    return {
      kind: 'formula',
      summary: `限流电阻约 ${formatSummaryDecimal(resistance)}Ω，耗散功率 ${formatSummaryDecimal(power)}W`,
      outputs: [
        scenarioOutput('seriesResistanceOhm', '限流电阻', resistance, 'Ω'),
        scenarioOutput('resistorPowerW', '电阻耗散功率', power, 'W'),
        scenarioOutput('recommendedRatingW', '建议额定功率', 2 * power, 'W'),
      ],
      formula: '电阻 = (电源电压 − LED 正向压降) ÷ LED 电流；功率 = 压降 × 电流',
      warning: '实际选型应取不小于计算阻值的常用阻值，并校核 LED 允许电流和电阻温升。',
    };
  },
});

/**
 * Charge is C × V and energy is ½ × C × V². A 1000 μF capacitor at 10 V holds 0.01 C and 0.05 J.
 */
export const capacitorEnergy = defineScenario({
  id: 'capacitor-energy',
  title: '电容电荷与储能',
  description: '根据电容量和端电压计算电荷量与储存能量',
  category: 'electrical',
  keywords: ['电容', '储能', '电荷', '法拉', '焦耳', '超级电容'],
  inputs: [
    {id: 'capacitanceUf', label: '电容量', unit: 'μF', min: 0},
    {id: 'capacitorVoltageV', label: '电容端电压', unit: 'V', min: 0},
  ],
  calculate(values) {
    // Microfarads are scaled to farads once, and charge, energy and the capacitance output all
    // build on this value. Leaving out the factor would make each of them a million times too
    // large.
    const farads = 1e-6 * readFiniteNumber(values, 'capacitanceUf');
    const voltage = readFiniteNumber(values, 'capacitorVoltageV');
    const charge = farads * voltage;
    // The exponent applies to the voltage alone. Doubling the voltage therefore quadruples the
    // energy but only doubles the charge.
    const energy = 0.5 * farads * voltage ** 2;
    return {
      kind: 'formula',
      summary: `储存能量 ${formatSummaryDecimal(energy)}J，电荷量 ${formatSummaryDecimal(charge)}C`,
      outputs: [
        scenarioOutput('storedEnergyJ', '储存能量', energy, 'J'),
        scenarioOutput('chargeC', '电荷量', charge, 'C'),
        scenarioOutput('capacitanceF', '电容量', farads, 'F'),
      ],
      formula: '电荷量 Q = C × V；储能 E = ½ × C × V²',
      warning: '高压或大容量电容可能储存危险能量，操作前应按规范放电。',
    };
  },
});

/**
 * The time constant is R × C, and the cutoff frequency is its reciprocal over 2π. With 1000 Ω and
 * 1 μF, τ is 1 ms, the cutoff about 159.15 Hz and the settling time 5 ms.
 */
export const rcTimeConstant = defineScenario({
  id: 'rc-time-constant',
  title: 'RC 时间常数与截止频率',
  description: '根据电阻和电容计算 RC 时间常数及一阶滤波器截止频率',
  category: 'electrical',
  keywords: ['RC', '时间常数', '截止频率', '低通', '高通', '滤波器'],
  inputs: [
    {id: 'resistanceOhm', label: '电阻', unit: 'Ω', min: 0.001},
    {id: 'capacitanceUf', label: '电容量', unit: 'μF', min: 0.000001},
  ],
  calculate(values) {
    const farads = 1e-6 * readFiniteNumber(values, 'capacitanceUf');
    // Ohms times farads gives seconds. Both inputs have a minimum above zero, and the cutoff below
    // relies on that because τ is its divisor.
    const tau = readFiniteNumber(values, 'resistanceOhm') * farads;
    const cutoff = 1 / (2 * Math.PI * tau);
    // τ stays in seconds until it is output. The factor 1000 converts it to milliseconds, and 5000
    // is that same conversion combined with the five time constants of the settling time.
    return {
      kind: 'formula',
      summary: `时间常数 ${formatSummaryDecimal(1000 * tau)}ms，截止频率 ${formatSummaryDecimal(cutoff)}Hz`,
      outputs: [
        scenarioOutput('timeConstantMs', '时间常数', 1000 * tau, 'ms'),
        scenarioOutput('cutoffFrequencyHz', '截止频率', cutoff, 'Hz'),
        scenarioOutput('settlingTimeMs', '约 5τ 稳定时间', 5000 * tau, 'ms'),
      ],
      formula: '时间常数 τ = R × C；截止频率 fc = 1 ÷ (2πRC)',
      assumptions: ['按理想一阶 RC 电路计算，未计入元件容差和寄生参数'],
    };
  },
});
