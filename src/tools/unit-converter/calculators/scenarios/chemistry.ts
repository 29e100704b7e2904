/** Solutions and gases. */

import {difference} from '../difference.ts';
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * The amount of solute stays the same during dilution, so the stock volume is C₂ × V₂ ÷ C₁. To
 * make 500 mL at concentration 2 from stock at 10 takes 100 mL of stock and 400 mL of solvent. The
 * concentrations carry no unit because only their ratio matters; both must be given in the same
 * one.
 */
export const solutionDilution = defineScenario({
  id: 'solution-dilution',
  title: '溶液稀释 C₁V₁=C₂V₂',
  description: '计算由高浓度原液配制目标浓度所需的原液体积',
  category: 'science',
  keywords: ['稀释', '浓度', 'C1V1', '实验室', '溶液'],
  inputs: [
    {id: 'stockConcentration', label: '原液浓度 C₁', min: 0},
    {id: 'targetConcentration', label: '目标浓度 C₂', min: 0},
    {id: 'targetVolumeMl', label: '目标总体积 V₂', unit: 'mL', min: 0},
  ],
  calculate(values) {
    // The stock concentration is the divisor, so zero is refused. A target of zero is fine and
    // asks for no stock at all, just solvent.
    const stock = readRequiredNumber(values, 'stockConcentration', {allowZero: false});
    const target = readRequiredNumber(values, 'targetConcentration');
    const volume = readRequiredNumber(values, 'targetVolumeMl');
    // Adding solvent can only lower a concentration. Without this check the stock volume would
    // exceed the total volume and the solvent to add would come out negative. Equal concentrations
    // pass and mean undiluted stock with no solvent.
    if (target > stock) fail('目标浓度不能高于原液浓度');
    const stockVolume = (target * volume) / stock;
    return {
      kind: 'formula',
      summary: `需要原液 ${formatSummaryNumber(stockVolume)}mL`,
      outputs: [
        scenarioOutput('stockVolumeMl', '原液体积', stockVolume, 'mL'),
        scenarioOutput('solventVolumeMl', '需补溶剂', difference(volume, stockVolume), 'mL'),
      ],
      formula: 'C₁ × V₁ = C₂ × V₂',
      warning: '仅作浓度数学计算，不提供危险化学操作或医疗配制建议。',
    };
  },
});

/** In kPa·L/(mol·K). */
const GAS_CONSTANT = 8.314462618;

/**
 * The equation PV = nRT is solved for n. At the default 101.325 kPa and 25 °C, a volume of 24.465
 * L holds very nearly 1 mol.
 */
export const idealGasMoles = defineScenario({
  id: 'ideal-gas-moles',
  title: '理想气体物质的量',
  description: '根据压力、体积和温度用理想气体方程计算摩尔数',
  category: 'science',
  keywords: ['理想气体', 'PV=nRT', '摩尔', '压力', '体积', '温度'],
  inputs: [
    {id: 'pressureKpa', label: '绝对压力', unit: 'kPa', defaultValue: 101.325, min: 0.001},
    {id: 'gasVolumeLiters', label: '气体体积', unit: 'L', min: 0},
    {id: 'temperatureC', label: '气体温度', unit: '°C', defaultValue: 25, min: -273.14},
  ],
  calculate(values) {
    const pressure = readFiniteNumber(values, 'pressureKpa');
    const volume = readFiniteNumber(values, 'gasVolumeLiters');
    // The gas equation needs absolute temperature. The input's minimum of -273.14 °C leaves 0.01 K
    // here, which keeps the divisor in the next step above zero.
    const kelvin = readFiniteNumber(values, 'temperatureC') + 273.15;
    // Kilopascals and litres go in unconverted because the constant is expressed in the same
    // units. Changing the unit of either input means changing the constant or adding a conversion
    // factor.
    const amount = (pressure * volume) / (GAS_CONSTANT * kelvin);
    return {
      kind: 'formula',
      summary: `气体物质的量约 ${formatSummaryDecimal(amount)}mol`,
      outputs: [
        scenarioOutput('amountMol', '物质的量', amount, 'mol'),
        scenarioOutput('temperatureK', '绝对温度', kelvin, 'K'),
      ],
      formula: 'n = PV ÷ RT，R = 8.314462618kPa·L/(mol·K)',
      assumptions: ['气体近似符合理想气体模型，压力使用绝对压力'],
    };
  },
});

/**
 * Moles of solute are divided by litres of solution, and the result is given on two scales. For
 * 0.5 mol in 2 L that is 0.25 mol/L, or 250 mmol/L.
 */
export const molarity = defineScenario({
  id: 'molarity',
  title: '物质的量浓度',
  description: '根据溶质摩尔数和溶液体积计算 mol/L 与 mmol/L',
  category: 'science',
  keywords: ['摩尔浓度', 'mol/L', 'mmol/L', '溶液', '化学'],
  inputs: [
    {id: 'amountMol', label: '溶质物质的量', unit: 'mol', min: 0},
    {id: 'solutionVolumeLiter', label: '溶液总体积', unit: 'L', min: 0.001},
  ],
  calculate(values) {
    // There is no zero check at this point; the division depends on the volume input's minimum of
    // 0.001 L. An amount of zero gives a concentration of zero.
    const concentration = readFiniteNumber(values, 'amountMol') / readFiniteNumber(values, 'solutionVolumeLiter');
    return {
      kind: 'exact',
      summary: `物质的量浓度 ${formatSummaryDecimal(concentration)}mol/L`,
      outputs: [
        scenarioOutput('molarityMolL', '摩尔浓度', concentration, 'mol/L'),
        scenarioOutput('molarityMmolL', '毫摩尔浓度', 1000 * concentration, 'mmol/L'),
      ],
      formula: '物质的量浓度 = 溶质摩尔数 ÷ 溶液体积',
      warning: '仅作浓度数学计算，不提供危险化学操作或医疗配制建议。',
    };
  },
});

/**
 * One ratio supplies all three scales. With 5 mg in 2 kg the result is 2.5 ppm, 2500 ppb and
 * 0.00025 %. The percentage is output with eight decimals because trace amounts would vanish at a
 * coarser precision.
 */
export const ppmPpb = defineScenario({
  id: 'ppm-ppb',
  title: '质量分数 ppm 与 ppb',
  description: '根据溶质质量和混合物总质量计算 ppm、ppb 与百分比',
  category: 'science',
  keywords: ['ppm', 'ppb', '质量分数', '浓度', 'mg/kg'],
  inputs: [
    {id: 'soluteMassMg', label: '溶质质量', unit: 'mg', min: 0},
    {id: 'mixtureMassKg', label: '混合物总质量', unit: 'kg', min: 0.001},
  ],
  calculate(values) {
    // A kilogram is a million milligrams, so mg ÷ kg is already parts per million and needs no
    // factor. The divisor is the mass of the whole mixture, solute included, and its input minimum
    // keeps it above zero.
    const ppm = readFiniteNumber(values, 'soluteMassMg') / readFiniteNumber(values, 'mixtureMassKg');
    return {
      kind: 'exact',
      summary: `质量分数 ${formatSummaryDecimal(ppm)}ppm`,
      outputs: [
        scenarioOutput('concentrationPpm', '质量分数', ppm, 'ppm'),
        scenarioOutput('concentrationPpb', '质量分数', 1000 * ppm, 'ppb'),
        scenarioOutput('concentrationPercent', '百分比', ppm / 10_000, '%', 8),
      ],
      formula: '1ppm = 1mg/kg；1ppm = 1000ppb',
    };
  },
});
