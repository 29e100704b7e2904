/** Journeys and the cars they are made in. */

import {MM_PER_INCH} from '../constants.ts';
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

export const fuelTripCost = defineScenario({
  id: 'fuel-trip-cost',
  title: '行程耗油量与油费',
  description: '根据距离、百公里油耗和油价计算总油量及费用',
  category: 'life',
  keywords: ['油耗', '油费', '百公里', '行程'],
  inputs: [
    {id: 'distanceKm', label: '行驶距离', unit: 'km', min: 0},
    {id: 'literPer100Km', label: '百公里油耗', unit: 'L/100km', min: 0, step: 0.1},
    {id: 'pricePerLiter', label: '每升油价', unit: '元/L', min: 0, step: 0.01, advanced: true},
  ],
  calculate(values) {
    const liters = (readRequiredNumber(values, 'distanceKm') * readRequiredNumber(values, 'literPer100Km')) / 100;
    return {
      kind: 'formula',
      summary: `预计耗油 ${formatSummaryNumber(liters)}L`,
      outputs: [
        scenarioOutput('fuelLiters', '耗油量', liters, 'L'),
        scenarioOutput('fuelCost', '油费', liters * readRequiredNumber(values, 'pricePerLiter'), '元', 2),
      ],
      formula: '耗油量 = 距离 × 百公里油耗 ÷ 100',
    };
  },
});

export const travelTime = defineScenario({
  id: 'travel-time',
  title: '速度、距离与出行时间',
  description: '根据距离和平均速度计算理论行程时间',
  category: 'life',
  keywords: ['速度', '距离', '时间', '出行', '行程'],
  inputs: [
    {id: 'distanceKm', label: '行程距离', unit: 'km', min: 0},
    {id: 'speedKmh', label: '平均速度', unit: 'km/h', min: 0.001},
    {id: 'stopMinutes', label: '停留或休息时间', unit: '分钟', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const movingHours = readFiniteNumber(values, 'distanceKm') / readFiniteNumber(values, 'speedKmh');
    const minutes = 60 * movingHours + readFiniteNumber(values, 'stopMinutes');
    return {
      kind: 'estimate',
      summary: `预计总用时 ${formatSummaryDecimal(minutes)} 分钟`,
      outputs: [
        scenarioOutput('durationMinutes', '总用时', minutes, '分钟'),
        scenarioOutput('movingHours', '行驶时间', movingHours, '小时'),
      ],
      formula: '时间 = 距离 ÷ 平均速度 + 停留时间',
      assumptions: ['平均速度由用户填写，不读取地图、路况或实时交通数据'],
    };
  },
});

export const evCharging = defineScenario({
  id: 'ev-charging',
  title: '电动车充电时间与费用',
  description: '根据电池容量、SOC、充电功率和效率估算充电时间与费用',
  category: 'electrical',
  keywords: ['电动车', 'EV', '充电时间', '充电费用', 'SOC'],
  inputs: [
    {id: 'batteryKwh', label: '电池容量', unit: 'kWh', min: 0},
    percentInput('startSoc', '起始电量 SOC', 20),
    percentInput('endSoc', '目标电量 SOC', 80),
    {id: 'chargerKw', label: '电网侧实际输入功率', unit: 'kW', min: 0.001},
    percentInput('chargingEfficiency', '充电效率', 90, true),
    {id: 'pricePerKwh', label: '每度电价格', unit: '元/kWh', defaultValue: 0.6, min: 0, advanced: true},
  ],
  calculate(values) {
    const start = readFiniteNumber(values, 'startSoc');
    const end = readFiniteNumber(values, 'endSoc');
    if (end < start) fail('目标电量不能低于起始电量');
    const efficiency = readFiniteNumber(values, 'chargingEfficiency', {positive: true}) / 100;
    const gridEnergy = (readFiniteNumber(values, 'batteryKwh') * (end - start)) / 100 / efficiency;
    const hours = gridEnergy / readFiniteNumber(values, 'chargerKw');
    const cost = gridEnergy * readFiniteNumber(values, 'pricePerKwh');
    return {
      kind: 'estimate',
      summary: `预计充电 ${formatSummaryDecimal(hours)} 小时，电费 ${formatSummaryDecimal(cost, 2)} 元`,
      outputs: [
        scenarioOutput('chargingHours', '充电时间', hours, '小时'),
        scenarioOutput('gridEnergyKwh', '电网取电量', gridEnergy, 'kWh'),
        scenarioOutput('cost', '充电费用', cost, '元', 2),
      ],
      formula: '电网取电量 = 电池容量 × SOC变化 ÷ 充电效率；时间 = 取电量 ÷ 功率',
      assumptions: ['充电功率和效率在全程保持为填写值，未计入末段降功率'],
    };
  },
});

export const evRange = defineScenario({
  id: 'ev-range',
  title: '电动车理论续航',
  description: '根据可用电量和百公里电耗估算续航距离',
  category: 'electrical',
  keywords: ['电动车', '续航', '电耗', 'kWh/100km', 'EV'],
  inputs: [
    {id: 'batteryKwh', label: '电池容量', unit: 'kWh', min: 0},
    {id: 'consumptionKwh100km', label: '百公里电耗', unit: 'kWh/100km', min: 0.001},
    percentInput('usableBatteryPercent', '可用电量比例', 90, true),
  ],
  calculate(values) {
    const usable = (readFiniteNumber(values, 'batteryKwh') * readFiniteNumber(values, 'usableBatteryPercent')) / 100;
    const range = (usable / readFiniteNumber(values, 'consumptionKwh100km')) * 100;
    return {
      kind: 'estimate',
      summary: `理论续航约 ${formatSummaryDecimal(range)}km`,
      outputs: [
        scenarioOutput('rangeKm', '理论续航', range, 'km'),
        scenarioOutput('usableEnergyKwh', '可用电量', usable, 'kWh'),
      ],
      formula: '续航 = 可用电量 ÷ 百公里电耗 × 100',
      assumptions: ['电耗由用户填写，不读取车型、天气、路况或驾驶数据'],
    };
  },
});

export const tireSize = defineScenario({
  id: 'tire-size',
  title: '轮胎尺寸、直径与周长',
  description: '根据轮胎宽度、扁平比和轮辋直径计算外径与周长',
  category: 'engineering',
  keywords: ['轮胎', '胎宽', '扁平比', '轮毂', '周长', '外径'],
  inputs: [
    {id: 'tireWidthMm', label: '胎面宽度', unit: 'mm', min: 0.001},
    percentInput('aspectRatio', '扁平比', 55),
    {id: 'rimDiameterIn', label: '轮辋直径', unit: 'in', min: 0.001},
  ],
  calculate(values) {
    const sidewall = (readFiniteNumber(values, 'tireWidthMm') * readFiniteNumber(values, 'aspectRatio')) / 100;
    const diameter = MM_PER_INCH * readFiniteNumber(values, 'rimDiameterIn') + 2 * sidewall;
    const circumference = Math.PI * diameter;
    return {
      kind: 'formula',
      summary: `轮胎外径 ${formatSummaryDecimal(diameter, 1)}mm，周长 ${formatSummaryDecimal(circumference, 1)}mm`,
      outputs: [
        scenarioOutput('tireDiameterMm', '轮胎外径', diameter, 'mm', 1),
        scenarioOutput('tireCircumferenceMm', '滚动周长', circumference, 'mm', 1),
        scenarioOutput('revolutionsPerKm', '每公里理论转数', 1e6 / circumference, '转/km', 1),
      ],
      formula: '外径(mm) = 轮辋直径(in) × 25.4 + 2 × 胎宽(mm) × 扁平比 ÷ 100',
      warning: '实际滚动周长会受载荷、胎压和磨损影响；更换规格应遵循车辆厂商要求。',
    };
  },
});
