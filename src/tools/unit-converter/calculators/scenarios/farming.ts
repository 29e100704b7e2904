/** Water on land. */
import {formatDurationText, formatSummaryNumber} from '../number-texts.ts';
import {readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * Works out how much water a depth of rain or irrigation puts on an area, and how long a pump
 * takes to deliver it. Each scenario pairs its input fields with a calculate function that reads
 * them by the same ids, so an id must be changed in both places. Both rest on the same identity, 1
 * mm over 1 m² being 1 L, and share no state.
 */
export const rainwaterVolume = defineScenario({
  id: 'rainwater-volume',
  title: '降雨量与土地总水量',
  description: '根据降雨毫米数和面积计算理论降水体积',
  category: 'science',
  keywords: ['降雨量', '雨水', '灌溉', '亩', '农业'],
  inputs: [
    {id: 'areaM2', label: '土地面积', unit: 'm²', min: 0},
    {id: 'rainfallMm', label: '降雨量', unit: 'mm', min: 0},
    percentInput('collectionEfficiency', '收集效率', 100, true),
  ],
  calculate(values) {
    const area = readRequiredNumber(values, 'areaM2');
    const rainfall = readRequiredNumber(values, 'rainfallMm');
    const efficiency = readRequiredNumber(values, 'collectionEfficiency') / 100;
    // Millimetres times square metres is already litres: 1000 m² × 10 mm at 80% gives 8000 L,
    // shown as 8 m³.
    const liters = area * rainfall * efficiency;
    // Only full collection counts as a plain formula; a lower efficiency is itself a guess, so the
    // result becomes an estimate.
    return {
      kind: efficiency === 1 ? 'formula' : 'estimate',
      summary: `对应水量约 ${formatSummaryNumber(liters / 1000)}m³`,
      outputs: [
        scenarioOutput('waterM3', '水量', liters / 1000, 'm³'),
        scenarioOutput('waterLiters', '水量', liters, 'L'),
      ],
      formula: '1mm 降雨落在 1m² 面积上等于 1L 水',
    };
  },
});

export const irrigationTime = defineScenario({
  id: 'irrigation-time',
  title: '灌溉水量与所需时间',
  description: '根据面积、目标灌溉深度和流量计算水量及时间',
  category: 'science',
  keywords: ['灌溉', '农业', '水量', '流量', '亩'],
  inputs: [
    {id: 'areaM2', label: '灌溉面积', unit: 'm²', min: 0},
    {id: 'depthMm', label: '目标灌溉深度', unit: 'mm', min: 0},
    {id: 'flowM3h', label: '供水流量', unit: 'm³/h', min: 0},
  ],
  calculate(values) {
    const water = (readRequiredNumber(values, 'areaM2') * readRequiredNumber(values, 'depthMm')) / 1000;
    // Flow is the divisor, so zero is disallowed. 1000 m² × 30 mm needs 30 m³, which takes 3 hours
    // at 10 m³/h.
    const hours = water / readRequiredNumber(values, 'flowM3h', {allowZero: false});
    return {
      kind: 'formula',
      summary: `需要 ${formatSummaryNumber(water)}m³ 水，约用时 ${formatDurationText(hours * 3600)}`,
      outputs: [
        scenarioOutput('waterM3', '所需水量', water, 'm³'),
        scenarioOutput('durationHours', '灌溉时间', hours, '小时', 3),
      ],
      formula: '水量(m³) = 面积(m²) × 灌溉深度(mm) ÷ 1000',
    };
  },
});
