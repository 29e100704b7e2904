/** What a data centre spends beside its computing: power, water, carbon. */
import {fail} from '../fail.ts';
import {formatSummaryNumber} from '../number-texts.ts';
import {readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * PUE is total facility power over IT power, so multiplying gives the total and the difference is
 * the overhead. An IT load of 5 MW at 1.4 makes 7 MW in total, 2 MW of overhead and a DCiE of
 * about 71.43 %.
 */
export const dataCenterPue = defineScenario({
  id: 'data-center-pue',
  title: 'IT 负载、PUE 与设施总负载',
  description: '由 IT 负载和 PUE 计算数据中心总设施功率',
  category: 'data-center',
  keywords: ['PUE', 'IT 负载', '设施负载', 'MW', '数据中心'],
  inputs: [
    {id: 'itLoadMw', label: 'IT 负载', unit: 'MW', min: 0, placeholder: '例如 5'},
    {id: 'pue', label: 'PUE', defaultValue: 1.4, min: 1, step: 0.01},
  ],
  calculate(values) {
    const itLoad = readRequiredNumber(values, 'itLoadMw');
    // The input's minimum of 1 carries two rules: the overhead does not turn negative, and the
    // DCiE division has a divisor above zero. Lowering that minimum would need a check here.
    const pue = readRequiredNumber(values, 'pue');
    const facilityLoad = itLoad * pue;
    return {
      kind: 'formula',
      summary: `设施总负载为 ${formatSummaryNumber(facilityLoad)}MW`,
      outputs: [
        scenarioOutput('facilityLoadMw', '设施总负载', facilityLoad, 'MW'),
        scenarioOutput('overheadMw', '基础设施负载', facilityLoad - itLoad, 'MW'),
        scenarioOutput('dcie', 'DCiE', 100 / pue, '%', 2),
      ],
      formula: '设施总负载 = IT 负载 × PUE；DCiE = 1 ÷ PUE',
    };
  },
});

/**
 * Here PUE is the result rather than an input. A facility load of 1400 kW over an IT load of 1000
 * kW gives 1.4, with 400 kW of overhead.
 */
export const pueFromLoads = defineScenario({
  id: 'pue-from-loads',
  title: '根据总负载计算 PUE',
  description: '由设施总负载与 IT 负载计算 PUE 和 DCiE',
  category: 'data-center',
  keywords: ['PUE', 'DCiE', '总能耗', 'IT 能耗'],
  inputs: [
    {id: 'facilityLoadKw', label: '设施总负载', unit: 'kW', min: 0},
    {id: 'itLoadKw', label: 'IT 负载', unit: 'kW', min: 0},
  ],
  calculate(values) {
    const facilityLoad = readRequiredNumber(values, 'facilityLoadKw');
    // Zero is refused because the IT load is the divisor. Facility load needs no such option,
    // since the comparison that follows rejects a zero total against a positive IT load.
    const itLoad = readRequiredNumber(values, 'itLoadKw', {allowZero: false});
    // The total includes the IT load, so it cannot be the smaller one. Past this check PUE is at
    // least 1, DCiE is at most 100 % and the overhead is not negative; equal loads give exactly 1.
    if (facilityLoad < itLoad) fail('设施总负载不能小于 IT 负载');
    const pue = facilityLoad / itLoad;
    return {
      kind: 'formula',
      summary: `PUE 为 ${formatSummaryNumber(pue)}`,
      outputs: [
        scenarioOutput('pue', 'PUE', pue, '', 3),
        scenarioOutput('dcie', 'DCiE', 100 / pue, '%', 2),
        scenarioOutput('overheadKw', '基础设施负载', facilityLoad - itLoad, 'kW'),
      ],
      formula: 'PUE = 设施总负载 ÷ IT 负载',
    };
  },
});

/**
 * Water use is set against IT energy for the same period. 1800 m³ for 1000 MWh gives 1.8 L/kWh,
 * and the total is also shown as 1,800,000 L.
 */
export const dataCenterWue = defineScenario({
  id: 'data-center-wue',
  title: '数据中心 WUE',
  description: '根据年度用水量与 IT 能耗计算水资源使用效率',
  category: 'data-center',
  keywords: ['WUE', '用水', 'IT 能耗', '数据中心', 'L/kWh'],
  inputs: [
    {id: 'waterM3', label: '数据中心用水量', unit: 'm³', min: 0},
    {id: 'itEnergyMwh', label: 'IT 设备能耗', unit: 'MWh', min: 0},
  ],
  calculate(values) {
    const water = readRequiredNumber(values, 'waterM3');
    // Cubic metres to litres and MWh to kWh are both a factor of 1000, so the factors cancel and
    // the quotient is already in L/kWh. Changing the unit of just one input would break this.
    const wue = water / readRequiredNumber(values, 'itEnergyMwh', {allowZero: false});
    return {
      kind: 'formula',
      summary: `WUE 为 ${formatSummaryNumber(wue)}L/kWh`,
      outputs: [
        scenarioOutput('wue', 'WUE', wue, 'L/kWh'),
        scenarioOutput('waterLiters', '总用水量', 1000 * water, 'L'),
      ],
      formula: 'WUE(L/kWh) = 用水量(m³) ÷ IT 能耗(MWh)',
      assumptions: ['分子和分母应使用相同统计周期和一致的数据中心边界'],
    };
  },
});

/**
 * Emissions are divided by the IT energy alone, not by the energy of the whole facility. 500 t for
 * 1000 MWh gives 0.5 kgCO₂e/kWh.
 */
export const dataCenterCue = defineScenario({
  id: 'data-center-cue',
  title: '数据中心 CUE',
  description: '根据碳排放量与 IT 能耗计算碳使用效率',
  category: 'data-center',
  keywords: ['CUE', '碳排放', 'IT 能耗', '数据中心', 'kgCO2'],
  inputs: [
    {id: 'emissionsTon', label: '总碳排放量', unit: 'tCO₂e', min: 0},
    {id: 'itEnergyMwh', label: 'IT 设备能耗', unit: 'MWh', min: 0},
  ],
  calculate(values) {
    // Tonnes to kilograms and MWh to kWh scale by the same 1000, so no conversion is needed. Zero
    // emissions are a valid 0, but zero energy is refused as the divisor.
    const cue =
      readRequiredNumber(values, 'emissionsTon') / readRequiredNumber(values, 'itEnergyMwh', {allowZero: false});
    return {
      kind: 'formula',
      summary: `CUE 为 ${formatSummaryNumber(cue)}kgCO₂e/kWh`,
      outputs: [scenarioOutput('cue', 'CUE', cue, 'kgCO₂e/kWh')],
      formula: 'CUE(kgCO₂e/kWh) = 碳排放量(tCO₂e) ÷ IT 能耗(MWh)',
      assumptions: ['碳排放量由用户按所采用的核算边界填写'],
    };
  },
});
