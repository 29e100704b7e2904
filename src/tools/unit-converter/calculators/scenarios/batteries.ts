/** Energy that is stored, and energy from the sun. */
import {formatDurationText, formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * 10000 mAh at 3.7 V is 37 Wh, which is 133,200 J.
 */
export const batteryEnergy = defineScenario({
  id: 'battery-energy',
  title: 'mAh、V 与 Wh 换算',
  description: '根据电池容量和标称电压计算电池能量',
  category: 'electrical',
  keywords: ['电池', 'mAh', 'Wh', '充电宝', '容量'],
  inputs: [
    {id: 'capacityMah', label: '电池容量', unit: 'mAh', min: 0, placeholder: '例如 10000'},
    {id: 'voltage', label: '标称电压', unit: 'V', defaultValue: 3.7, min: 0, step: 0.1},
  ],
  calculate(values) {
    // Milliamp-hours times volts gives milliwatt-hours, hence the division by 1000. A zero in
    // either field is allowed and gives zero energy.
    const energy = (readRequiredNumber(values, 'capacityMah') * readRequiredNumber(values, 'voltage')) / 1000;
    return {
      kind: 'formula',
      summary: `电池标称能量约为 ${formatSummaryNumber(energy)}Wh`,
      outputs: [
        scenarioOutput('energyWh', '标称能量', energy, 'Wh'),
        scenarioOutput('energyJ', '焦耳', 3600 * energy, 'J', 2),
      ],
      formula: '能量(Wh) = 容量(mAh) × 电压(V) ÷ 1000',
      assumptions: ['使用电池标称电压计算'],
    };
  },
});

/**
 * 1000 Wh at 85% leaves 850 Wh; a load of 300 W draws that down in 2.833 hours, which the summary
 * writes as 2 hours 50 minutes.
 */
export const batteryRuntime = defineScenario({
  id: 'battery-runtime',
  title: '电池或 UPS 续航时间',
  description: '根据电池能量、负载和效率估算续航时间',
  category: 'electrical',
  keywords: ['电池续航', 'UPS 续航', '负载', '效率'],
  inputs: [
    {id: 'energyWh', label: '电池总能量', unit: 'Wh', min: 0, placeholder: '例如 1000'},
    {id: 'loadW', label: '负载功率', unit: 'W', min: 0, placeholder: '例如 300'},
    percentInput('efficiency', '转换效率', 85, true),
  ],
  calculate(values) {
    const energy = readRequiredNumber(values, 'energyWh');
    // The field's minimum of 0 lets a zero load through, so it is refused here. Otherwise the
    // division would give Infinity or NaN, and the user would only get the general out-of-range
    // message.
    const load = readRequiredNumber(values, 'loadW', {allowZero: false});
    const efficiency = readRequiredNumber(values, 'efficiency') / 100;
    const hours = (energy * efficiency) / load;
    // The summary's formatter takes seconds, so the hours are multiplied by 3600, while the output
    // keeps them as decimal hours.
    return {
      kind: 'estimate',
      summary: `预计可运行 ${formatDurationText(3600 * hours)}`,
      outputs: [
        scenarioOutput('runtimeHours', '预计续航', hours, '小时', 3),
        scenarioOutput('usableWh', '可用能量', energy * efficiency, 'Wh'),
      ],
      formula: '续航时间 = 电池能量 × 效率 ÷ 负载功率',
      assumptions: ['负载功率保持不变', '没有计入电池老化和高倍率放电影响'],
    };
  },
});

/**
 * 5 kW with 4 peak sun hours over 365 days at 80% gives 5840 kWh, or 16 kWh a day.
 */
export const solarEnergy = defineScenario({
  id: 'solar-energy',
  title: '光伏理论发电量',
  description: '根据装机容量、峰值日照时数和系统效率估算发电量',
  category: 'electrical',
  keywords: ['光伏', '太阳能', '发电量', '峰值日照', '储能'],
  inputs: [
    {id: 'capacityKw', label: '装机容量', unit: 'kW', min: 0},
    {id: 'peakSunHours', label: '每日峰值日照', unit: '小时', min: 0},
    {id: 'days', label: '统计天数', unit: '天', defaultValue: 365, min: 1, step: 1},
    percentInput('systemEfficiency', '系统综合效率', 80, true),
  ],
  calculate(values) {
    const capacity = readRequiredNumber(values, 'capacityKw');
    const sunHours = readRequiredNumber(values, 'peakSunHours');
    const days = readRequiredNumber(values, 'days');
    const efficiency = readRequiredNumber(values, 'systemEfficiency') / 100;
    // The efficiency is already part of this total, so the daily average below includes the losses
    // too. That average divides by the days, which the field keeps at 1 or more.
    const energy = capacity * sunHours * days * efficiency;
    return {
      kind: 'estimate',
      summary: `预计发电量 ${formatSummaryNumber(energy)}kWh`,
      outputs: [
        scenarioOutput('energyKwh', '发电量', energy, 'kWh'),
        scenarioOutput('averageDailyKwh', '日均发电量', energy / days, 'kWh/天'),
      ],
      formula: '发电量 = 装机容量 × 峰值日照小时 × 天数 × 系统效率',
      assumptions: ['峰值日照小时和系统效率由用户自行填写，不读取天气数据'],
    };
  },
});

/**
 * 10 kW for half an hour is 5000 Wh. At 384 V, 90% efficiency and 80% depth of discharge, that
 * takes 5000 ÷ (384 × 0.9 × 0.8), about 18.0845 Ah, or a nominal 6.9444 kWh.
 */
export const upsBatterySizing = defineScenario({
  id: 'ups-battery-sizing',
  title: 'UPS 电池组容量',
  description: '根据负载、后备时间、直流电压、效率和放电深度估算电池 Ah',
  category: 'data-center',
  keywords: ['UPS', '电池组', 'Ah', '后备时间', '直流电压', '续航'],
  inputs: [
    {id: 'loadKw', label: '负载功率', unit: 'kW', min: 0},
    {id: 'runtimeHours', label: '目标后备时间', unit: '小时', min: 0},
    {id: 'dcVoltageV', label: '电池组直流电压', unit: 'V', defaultValue: 384, min: 0.001},
    percentInput('efficiency', '系统效率', 90, true),
    percentInput('depthOfDischarge', '允许放电深度', 80, true),
  ],
  calculate(values) {
    const load = readFiniteNumber(values, 'loadKw');
    const hours = readFiniteNumber(values, 'runtimeHours');
    // Needs no `positive`, unlike the two percentages: this field's own minimum is already above
    // zero.
    const voltage = readFiniteNumber(values, 'dcVoltageV');
    // `percentInput` allows 0%, but efficiency and depth both end up in the divisor, so each must
    // be more than zero here.
    const efficiency = readFiniteNumber(values, 'efficiency', {positive: true}) / 100;
    const depth = readFiniteNumber(values, 'depthOfDischarge', {positive: true}) / 100;
    const wattHours = 1000 * load * hours;
    // Both shares enlarge the battery: it must hold the conversion losses as well as the charge
    // that may not be drawn. The voltage only sets how many amp-hours that takes; it cancels out
    // of the nominal kWh below, which stays the same at any voltage.
    const capacity = wattHours / (voltage * efficiency * depth);
    return {
      kind: 'estimate',
      summary: `建议电池组标称容量不低于 ${formatSummaryDecimal(capacity)}Ah`,
      outputs: [
        scenarioOutput('batteryCapacityAh', '电池组容量', capacity, 'Ah'),
        scenarioOutput('requiredEnergyKwh', '负载所需能量', wattHours / 1000, 'kWh'),
        scenarioOutput('nominalBatteryKwh', '电池组标称能量', (capacity * voltage) / 1000, 'kWh'),
      ],
      formula: '电池 Ah = 负载功率 × 后备时间 ÷ (直流电压 × 效率 × 放电深度)',
      assumptions: ['负载在后备期间保持不变', '未计入电池老化、高倍率放电、温度和厂商放电曲线'],
      warning: '正式选型应使用 UPS 与电池厂商提供的放电表。',
    };
  },
});
