/** Recipes and dough. */
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Scales recipe amounts and relates ingredients to flour or to volume. Every calculation here is a
 * ratio or a product of user-entered figures, with no table of ingredients behind it. Divisors are
 * kept from zero in two ways: recipe scaling asks the reader to disallow it, while the flour-based
 * scenarios depend on the minimum declared on the flour input. Removing either would let Infinity
 * or NaN reach the summary.
 */
export const recipeScaling = defineScenario({
  id: 'recipe-scaling',
  title: '菜谱份数与配料缩放',
  description: '根据原份数和目标份数按比例调整单项配料',
  category: 'life',
  keywords: ['菜谱', '配料', '份数', '烘焙', '比例'],
  inputs: [
    {id: 'originalServings', label: '原菜谱份数', unit: '份', min: 0},
    {id: 'targetServings', label: '目标份数', unit: '份', min: 0},
    {id: 'ingredientAmount', label: '原配料用量', min: 0},
  ],
  calculate(values) {
    // Going from 4 servings to 6 gives 1.5, so 200 of an ingredient becomes 300. Zero target
    // servings is allowed and scales everything to zero; only the original count must be nonzero,
    // as it divides.
    const ratio =
      readRequiredNumber(values, 'targetServings') / readRequiredNumber(values, 'originalServings', {allowZero: false});
    // The ingredient input declares no unit, so the scaled amount is in whatever unit the user had
    // in mind.
    return {
      kind: 'formula',
      summary: `配料调整为原来的 ${formatSummaryNumber(ratio)} 倍`,
      outputs: [
        scenarioOutput('scaledAmount', '目标配料用量', readRequiredNumber(values, 'ingredientAmount') * ratio, ''),
        scenarioOutput('scaleRatio', '缩放倍数', ratio, '倍'),
      ],
      formula: '目标用量 = 原用量 × 目标份数 ÷ 原份数',
    };
  },
});

export const bakersPercentage = defineScenario({
  id: 'bakers-percentage',
  title: '烘焙百分比',
  description: '以面粉重量为 100% 计算任一配料的烘焙百分比',
  category: 'life',
  keywords: ['烘焙百分比', '面包', '面粉', '配料', 'baker percentage'],
  inputs: [
    {id: 'flourWeightG', label: '面粉重量', unit: 'g', min: 0.001},
    {id: 'ingredientWeightG', label: '配料重量', unit: 'g', min: 0},
  ],
  calculate(values) {
    const flour = readFiniteNumber(values, 'flourWeightG');
    const ingredient = readFiniteNumber(values, 'ingredientWeightG');
    // Flour alone is the 100% base, not the whole dough, so 10 g of salt on 500 g of flour is 2%,
    // and an ingredient heavier than the flour goes above 100%.
    const percent = (ingredient / flour) * 100;
    return {
      kind: 'exact',
      summary: `该配料的烘焙百分比为 ${formatSummaryDecimal(percent, 2)}%`,
      outputs: [
        scenarioOutput('bakersPercent', '烘焙百分比', percent, '%', 2),
        scenarioOutput('totalWeightG', '面粉与该配料合计', flour + ingredient, 'g'),
      ],
      formula: '烘焙百分比 = 配料重量 ÷ 面粉重量 × 100%',
    };
  },
});

export const doughHydration = defineScenario({
  id: 'dough-hydration',
  title: '面团含水率',
  description: '根据面粉和水的重量计算面团水合比例',
  category: 'life',
  keywords: ['面团', '含水率', '水合', '面包', '面粉'],
  inputs: [
    {id: 'flourWeightG', label: '面粉重量', unit: 'g', min: 0.001},
    {id: 'waterWeightG', label: '水重量', unit: 'g', min: 0},
    {id: 'otherIngredientsG', label: '其他配料重量', unit: 'g', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const flour = readFiniteNumber(values, 'flourWeightG');
    const water = readFiniteNumber(values, 'waterWeightG');
    const other = readFiniteNumber(values, 'otherIngredientsG');
    // Only water and flour count: 350 g on 500 g is 70%. Other ingredients enter the dough weight
    // alone, so adding 10 g of them makes 860 g without moving the percentage, and any water they
    // contain is not included.
    const hydration = (water / flour) * 100;
    return {
      kind: 'exact',
      summary: `面团含水率 ${formatSummaryDecimal(hydration, 2)}%`,
      outputs: [
        scenarioOutput('hydrationPercent', '含水率', hydration, '%', 2),
        scenarioOutput('doughWeightG', '面团总重量', flour + water + other, 'g'),
      ],
      formula: '含水率 = 水重量 ÷ 面粉重量 × 100%',
    };
  },
});

export const ingredientDensity = defineScenario({
  id: 'ingredient-density',
  title: '食材体积与重量',
  description: '根据用户填写的食材密度把体积换算为重量',
  category: 'life',
  keywords: ['食材', '密度', '毫升', '克', '烹饪换算'],
  inputs: [
    {id: 'ingredientVolumeMl', label: '食材体积', unit: 'mL', min: 0},
    {
      id: 'densityGml',
      label: '食材密度',
      unit: 'g/mL',
      defaultValue: 1,
      min: 0.001,
      description: '水约为 1；不同食材、松紧和温度会改变实际密度',
    },
  ],
  calculate(values) {
    const volume = readFiniteNumber(values, 'ingredientVolumeMl');
    // Grams per millilitre times millilitres leaves grams: 250 mL at 0.5 g/mL is 125 g. The
    // default density of 1 makes both figures equal, and the result is labelled an estimate
    // because density varies with packing and temperature.
    const mass = volume * readFiniteNumber(values, 'densityGml');
    return {
      kind: 'estimate',
      summary: `估算重量 ${formatSummaryDecimal(mass)}g`,
      outputs: [
        scenarioOutput('ingredientMassG', '食材重量', mass, 'g'),
        scenarioOutput('ingredientVolumeMl', '食材体积', volume, 'mL'),
      ],
      formula: '重量 = 体积 × 密度',
      assumptions: ['密度由用户根据具体食材和状态填写，不读取食材数据库'],
    };
  },
});
