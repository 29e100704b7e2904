/** Figures of the human body. */
import {formatSummaryDecimal} from '../number-texts.ts';
import {readFiniteNumber, readOptionValue} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * 70 kg at 175 cm is 70 ÷ 1.75², about 22.86, shown as 22.9.
 */
export const bmi = defineScenario({
  id: 'bmi',
  title: 'BMI 身体质量指数',
  description: '根据身高和体重计算成年人 BMI',
  category: 'life',
  keywords: ['BMI', '体重', '身高', '身体质量指数', '健康'],
  inputs: [
    {id: 'weightKg', label: '体重', unit: 'kg', min: 0.001},
    {id: 'heightCm', label: '身高', unit: 'cm', min: 0.001},
  ],
  calculate(values) {
    // Centimetres become metres before squaring. The field's minimum is above zero, so the square
    // can divide the weight.
    const height = readFiniteNumber(values, 'heightCm') / 100;
    const index = readFiniteNumber(values, 'weightKg') / height ** 2;
    return {
      kind: 'formula',
      summary: `BMI 为 ${formatSummaryDecimal(index, 1)}`,
      outputs: [scenarioOutput('bmi', 'BMI', index, '', 1)],
      formula: 'BMI = 体重(kg) ÷ 身高²(m²)',
      warning: 'BMI 仅是成年人群体筛查指标，不用于诊断，也不适合直接评价儿童、孕妇或高肌肉量人群。',
    };
  },
});

/**
 * A man of 30 with 70 kg and 175 cm gets 700 + 1093.75 − 150 + 5 = 1648.75 kcal a day; times 1.375
 * for light activity, that is about 2267. For a woman the same figures give a basal 1482.75.
 */
export const bmrTdee = defineScenario({
  id: 'bmr-tdee',
  title: '基础代谢 BMR 与 TDEE',
  description: '用 Mifflin–St Jeor 公式估算基础代谢和每日总消耗',
  category: 'life',
  keywords: ['BMR', 'TDEE', '基础代谢', '每日消耗', '热量'],
  inputs: [
    {
      id: 'biologicalSex',
      label: '生理性别',
      defaultValue: 'male',
      options: [
        {value: 'male', label: '男性'},
        {value: 'female', label: '女性'},
      ],
    },
    {id: 'weightKg', label: '体重', unit: 'kg', min: 0.001},
    {id: 'heightCm', label: '身高', unit: 'cm', min: 0.001},
    {id: 'ageYears', label: '年龄', unit: '岁', min: 1, step: 1},
    {
      id: 'activityFactor',
      label: '活动水平',
      defaultValue: '1.375',
      advanced: true,
      options: [
        {value: '1.2', label: '久坐少动'},
        {value: '1.375', label: '轻度活动'},
        {value: '1.55', label: '中度活动'},
        {value: '1.725', label: '高度活动'},
        {value: '1.9', label: '极高活动'},
      ],
    },
  ],
  calculate(values) {
    const weight = readFiniteNumber(values, 'weightKg');
    const height = readFiniteNumber(values, 'heightCm');
    const age = readFiniteNumber(values, 'ageYears');
    // The option check in `executeScenario` admits only the two listed values, so whatever isn't
    // 'male' here is 'female'. An option added to the field would silently take the female offset.
    const offset = readOptionValue(values, 'biologicalSex') === 'male' ? 5 : -161;
    const basal = 10 * weight + 6.25 * height - 5 * age + offset;
    // The option values are strings such as '1.375', which `readFiniteNumber` turns into numbers.
    // The unrounded basal figure is multiplied, so the total can differ slightly from one worked
    // out from the rounded figure on screen.
    const total = basal * readFiniteNumber(values, 'activityFactor');
    return {
      kind: 'estimate',
      summary: `基础代谢约 ${formatSummaryDecimal(basal, 0)}kcal/天，TDEE 约 ${formatSummaryDecimal(total, 0)}kcal/天`,
      outputs: [
        scenarioOutput('bmrKcalDay', '基础代谢 BMR', basal, 'kcal/天', 0),
        scenarioOutput('tdeeKcalDay', '每日总消耗 TDEE', total, 'kcal/天', 0),
      ],
      formula: 'Mifflin–St Jeor BMR，再乘活动系数得到 TDEE',
      warning: '仅作成年人能量需求估算，不替代营养或医疗建议。',
    };
  },
});

/**
 * 175 cm and 70 kg give √(12250 ÷ 3600), about 1.845 m².
 */
export const bodySurfaceArea = defineScenario({
  id: 'body-surface-area',
  title: '人体体表面积 BSA',
  description: '使用 Mosteller 公式根据身高和体重估算体表面积',
  category: 'science',
  keywords: ['BSA', '体表面积', 'Mosteller', '身高', '体重'],
  inputs: [
    {id: 'weightKg', label: '体重', unit: 'kg', min: 0.001},
    {id: 'heightCm', label: '身高', unit: 'cm', min: 0.001},
  ],
  calculate(values) {
    // The divisor 3600 belongs to centimetres and kilograms, so the height must not be converted
    // to metres first, as `bmi` does.
    const area = Math.sqrt((readFiniteNumber(values, 'heightCm') * readFiniteNumber(values, 'weightKg')) / 3600);
    return {
      kind: 'estimate',
      summary: `估算体表面积 ${formatSummaryDecimal(area, 3)}m²`,
      outputs: [scenarioOutput('bodySurfaceAreaM2', '体表面积', area, 'm²', 3)],
      formula: 'Mosteller：BSA = √(身高cm × 体重kg ÷ 3600)',
      warning: '仅提供数学估算，不用于自行决定药物剂量或医疗方案。',
    };
  },
});
