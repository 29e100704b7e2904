/** What appliances at home use and cost. */

import {WATER_SPECIFIC_HEAT} from '../constants.ts';
import {fail} from '../fail.ts';
import {formatDurationText, formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * Computes the electricity that household appliances draw, what it costs, and how long a unit of
 * energy or a tank of water takes. The scenarios share one pattern: inputs are read by id, power
 * and time are brought to kWh, and cost is that energy times the entered price. Water heating
 * starts from the other end, deriving the energy from the temperature rise and then the time from
 * the heater's power. No state passes between them, so similar inputs such as price are declared
 * separately in each one.
 */
export const electricityCost = defineScenario({
  id: 'electricity-cost',
  title: '电器每月耗电量与电费',
  description: '根据电器功率和每天使用时间计算月耗电量与电费',
  category: 'life',
  keywords: ['电费', '耗电', '功耗', '一度电', '家电'],
  inputs: [
    {id: 'powerW', label: '电器功率', unit: 'W', min: 0, placeholder: '例如 1000'},
    {id: 'hoursPerDay', label: '每天使用时间', unit: '小时', defaultValue: 1, min: 0, max: 24, step: 0.1},
    {id: 'days', label: '使用天数', unit: '天', defaultValue: 30, min: 1, max: 366, step: 1},
    {id: 'pricePerKwh', label: '每度电价格', unit: '元/kWh', defaultValue: 0.6, min: 0, step: 0.01, advanced: true},
  ],
  calculate(values) {
    const power = readRequiredNumber(values, 'powerW');
    const hours = readRequiredNumber(values, 'hoursPerDay');
    const days = readRequiredNumber(values, 'days');
    const price = readRequiredNumber(values, 'pricePerKwh');
    // Watts times hours is watt-hours, hence the division by 1000. 1000 W for 2 hours a day over
    // 30 days is 60 kWh, costing 36 at 0.6 per kWh.
    const energy = (power * hours * days) / 1000;
    return {
      kind: 'formula',
      summary: `每月约耗电 ${formatSummaryNumber(energy)} 度`,
      outputs: [
        scenarioOutput('energyKwh', '耗电量', energy, 'kWh'),
        scenarioOutput('cost', '电费', energy * price, '元', 2),
      ],
      formula: '耗电量 = 功率(W) × 每天使用时间 × 天数 ÷ 1000',
      assumptions: ['电器在填写的功率下持续运行', '电价使用你填写的数值'],
    };
  },
});

export const electricityRuntime = defineScenario({
  id: 'electricity-runtime',
  title: '一度电可以使用多久',
  description: '根据电器功率计算 1kWh 电能可供使用的时间',
  category: 'life',
  keywords: ['一度电', '用多久', '耗电时间'],
  inputs: [{id: 'powerW', label: '电器功率', unit: 'W', min: 0, placeholder: '例如 100'}],
  calculate(values) {
    // One kWh is 1000 Wh, so a 100 W appliance runs for 10 hours. Zero power is disallowed because
    // it would run forever, which division would turn into Infinity.
    const hours = 1000 / readRequiredNumber(values, 'powerW', {allowZero: false});
    return {
      kind: 'formula',
      summary: `一度电约可使用 ${formatDurationText(3600 * hours)}`,
      outputs: [scenarioOutput('runtimeHours', '可使用时间', hours, '小时', 3)],
      formula: '使用时间(h) = 1000Wh ÷ 电器功率(W)',
    };
  },
});

export const waterHeating = defineScenario({
  id: 'water-heating',
  title: '生活热水加热时间与耗电',
  description: '根据水量、温升、加热功率和效率估算耗电量与加热时间',
  category: 'life',
  keywords: ['热水', '热水器', '加热时间', '耗电', '水温', '电费'],
  inputs: [
    {id: 'waterLiters', label: '水量', unit: 'L', min: 0},
    {id: 'startTemperatureC', label: '初始水温', unit: '°C', defaultValue: 20},
    {id: 'targetTemperatureC', label: '目标水温', unit: '°C', defaultValue: 50},
    {id: 'heaterPowerKw', label: '加热功率', unit: 'kW', defaultValue: 2, min: 0.001},
    percentInput('efficiency', '加热效率', 90, true),
    {id: 'pricePerKwh', label: '每度电价格', unit: '元/kWh', defaultValue: 0.6, min: 0, advanced: true},
  ],
  calculate(values) {
    const liters = readFiniteNumber(values, 'waterLiters');
    const start = readFiniteNumber(values, 'startTemperatureC');
    const target = readFiniteNumber(values, 'targetTemperatureC');
    // Equal temperatures are accepted and simply give zero energy and time; a lower target would
    // make energy, time and cost negative.
    if (target < start) fail('目标水温不能低于初始水温');
    const power = readFiniteNumber(values, 'heaterPowerKw');
    // Efficiency becomes a fraction that divides the heat below, so it has to be positive.
    const efficiency = readFiniteNumber(values, 'efficiency', {positive: true}) / 100;
    // Litres stand in for kilograms, the product is heat in kJ, and 3600 kJ make one kWh. Dividing
    // by efficiency turns heat in the water into electricity drawn. With the 4.186 quoted in the
    // formula text, 100 L from 20 to 50 °C needs 12,558 kJ, or 3.49 kWh, which is about 3.88 kWh
    // of input at 90%.
    const energy = (WATER_SPECIFIC_HEAT * liters * (target - start)) / 3600 / efficiency;
    // Power here is the heater's electrical input, matching energy, which already includes the
    // losses; applying efficiency again would count them twice. 3.88 kWh at 2 kW takes about 116
    // minutes.
    const minutes = (energy / power) * 60;
    return {
      kind: 'estimate',
      summary: `预计加热 ${formatSummaryDecimal(minutes)} 分钟，耗电 ${formatSummaryDecimal(energy)}kWh`,
      outputs: [
        scenarioOutput('heatingMinutes', '加热时间', minutes, '分钟'),
        scenarioOutput('energyKwh', '输入电量', energy, 'kWh'),
        scenarioOutput('cost', '电费', energy * readFiniteNumber(values, 'pricePerKwh'), '元', 2),
      ],
      formula: '热量 = 水质量 × 4.186 × 温升；输入电量 = 热量 ÷ 效率',
      assumptions: ['1L 水近似按 1kg 计算', '未计入水箱、管路和环境散热'],
    };
  },
});

export const multiApplianceEnergy = defineScenario({
  id: 'multi-appliance-energy',
  title: '多台电器合计耗电与电费',
  description: '计算相同电器多台同时使用的累计耗电量和费用',
  category: 'life',
  keywords: ['多台电器', '耗电', '电费', '功率', '使用时间'],
  inputs: [
    {id: 'powerW', label: '单台功率', unit: 'W', min: 0},
    {id: 'quantity', label: '设备数量', unit: '台', defaultValue: 1, min: 1, step: 1},
    {id: 'hoursPerDay', label: '每天使用时间', unit: '小时/天', defaultValue: 1, min: 0, max: 24},
    {id: 'days', label: '使用天数', unit: '天', defaultValue: 30, min: 1, step: 1},
    {id: 'pricePerKwh', label: '每度电价格', unit: '元/kWh', defaultValue: 0.6, min: 0, advanced: true},
  ],
  calculate(values) {
    const power = readFiniteNumber(values, 'powerW');
    const quantity = readFiniteNumber(values, 'quantity');
    const hours = readFiniteNumber(values, 'hoursPerDay');
    const days = readFiniteNumber(values, 'days');
    // Quantity scales the load as if the units all ran for the same hours. Two 500 W units for 4
    // hours a day over 30 days use 120 kWh.
    const energy = (power * quantity * hours * days) / 1000;
    // Kept in a variable because the summary and the cost output both show it, so they cannot
    // disagree.
    const cost = energy * readFiniteNumber(values, 'pricePerKwh');
    return {
      kind: 'formula',
      summary: `合计耗电 ${formatSummaryDecimal(energy)}kWh，电费约 ${formatSummaryDecimal(cost, 2)} 元`,
      outputs: [
        scenarioOutput('energyKwh', '合计耗电量', energy, 'kWh'),
        scenarioOutput('cost', '合计电费', cost, '元', 2),
      ],
      formula: '耗电量 = 单台功率 × 数量 × 每天时间 × 天数 ÷ 1000',
    };
  },
});
