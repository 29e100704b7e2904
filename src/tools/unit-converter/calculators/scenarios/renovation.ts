/** What it takes to cover a room's floor and walls. */
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';
import {countDown, countUp} from '../whole-counts.ts';

/**
 * The room is treated as a plain rectangle. A side of zero is accepted and gives zero area, while
 * the perimeter still counts the other side.
 */
export const roomArea = defineScenario({
  id: 'room-area',
  title: '房间面积与周长',
  description: '根据房间长度和宽度计算地面面积与周长',
  category: 'life',
  keywords: ['房间面积', '地板', '装修', '周长'],
  inputs: [
    {id: 'lengthM', label: '长度', unit: 'm', min: 0},
    {id: 'widthM', label: '宽度', unit: 'm', min: 0},
  ],
  calculate(values) {
    const length = readRequiredNumber(values, 'lengthM');
    const width = readRequiredNumber(values, 'widthM');
    // A room of 5 m by 4 m gives 20 m² here and (5 + 4) × 2 = 18 m for the perimeter.
    const area = length * width;
    return {
      kind: 'formula',
      summary: `房间面积为 ${formatSummaryNumber(area)}m²`,
      outputs: [
        scenarioOutput('areaM2', '面积', area, 'm²'),
        scenarioOutput('perimeterM', '周长', (length + width) * 2, 'm'),
      ],
      formula: '面积 = 长 × 宽；周长 = (长 + 宽) × 2',
    };
  },
});

/**
 * Coverage is the area one litre covers in a single coat, so the area is multiplied by the number
 * of coats before dividing.
 */
export const paintAmount = defineScenario({
  id: 'paint-amount',
  title: '墙面涂料用量',
  description: '根据墙面面积、涂刷遍数和覆盖率估算涂料用量',
  category: 'life',
  keywords: ['涂料', '油漆', '墙面', '装修'],
  inputs: [
    {id: 'areaM2', label: '待涂面积', unit: 'm²', min: 0},
    {id: 'coats', label: '涂刷遍数', unit: '遍', defaultValue: 2, min: 1, step: 1},
    {id: 'coverageM2L', label: '每升覆盖面积', unit: 'm²/L', defaultValue: 10, min: 0, advanced: true},
    percentInput('wastePercent', '损耗余量', 10, true),
  ],
  calculate(values) {
    const area = readRequiredNumber(values, 'areaM2');
    const coats = readRequiredNumber(values, 'coats');
    // Coverage is a divisor, and its input minimum of 0 would still admit zero, so the read
    // excludes it.
    const coverage = readRequiredNumber(values, 'coverageM2L', {allowZero: false});
    const waste = readRequiredNumber(values, 'wastePercent') / 100;
    // The allowance is added on top of the net amount. 50 m² in 2 coats at 10 m²/L needs 10 L, and
    // 10 % extra makes 11 L. The litres are left unrounded, so can sizes are not taken into
    // account.
    const liters = ((area * coats) / coverage) * (1 + waste);
    return {
      kind: 'estimate',
      summary: `预计需要 ${formatSummaryNumber(liters)}L 涂料`,
      outputs: [scenarioOutput('paintLiters', '涂料用量', liters, 'L')],
      formula: '用量 = 面积 × 遍数 ÷ 覆盖率 × (1 + 损耗率)',
      assumptions: ['实际覆盖率以产品说明和墙面基层情况为准'],
    };
  },
});

/**
 * The count comes from areas alone; how the pieces fit along the walls is left to the waste
 * allowance.
 */
export const tileCount = defineScenario({
  id: 'tile-count',
  title: '瓷砖或地板数量',
  description: '根据铺设面积、单片尺寸和损耗率计算所需数量',
  category: 'life',
  keywords: ['瓷砖', '地板', '装修', '损耗', '数量'],
  inputs: [
    {id: 'areaM2', label: '铺设面积', unit: 'm²', min: 0},
    {id: 'tileLengthMm', label: '单片长度', unit: 'mm', min: 0},
    {id: 'tileWidthMm', label: '单片宽度', unit: 'mm', min: 0},
    percentInput('wastePercent', '损耗余量', 10, true),
  ],
  calculate(values) {
    const area = readRequiredNumber(values, 'areaM2');
    // Piece sizes are entered in millimetres but the floor in square metres, so each side is
    // converted before the two are multiplied. Both sides form the divisor, hence no zero for
    // either.
    const tileLength = readRequiredNumber(values, 'tileLengthMm', {allowZero: false}) / 1000;
    const tileWidth = readRequiredNumber(values, 'tileWidthMm', {allowZero: false}) / 1000;
    const waste = readRequiredNumber(values, 'wastePercent') / 100;
    // Waste enlarges the area before any rounding, so it is not rounded up twice. 20 m² with 10 %
    // extra is 22 m²; pieces of 0.6 m by 0.6 m cover 0.36 m², giving 61.11.
    const exact = (area * (1 + waste)) / (tileLength * tileWidth);
    // Pieces are bought whole, so 61.11 becomes 62. The exact figure is kept as a second output to
    // show how much of the last piece is spare.
    const tiles = countUp(exact);
    return {
      kind: 'estimate',
      summary: `至少需要 ${tiles} 片`,
      outputs: [
        scenarioOutput('tileCount', '向上取整数量', tiles, '片', 0),
        scenarioOutput('exactTileCount', '理论数量', exact, '片', 2),
      ],
      formula: '数量 = 铺设面积 × (1 + 损耗率) ÷ 单片面积，并向上取整',
      assumptions: ['未扣除门洞、柱体和异形区域'],
    };
  },
});

/**
 * The same room sides feed two separate results: flooring, which carries the waste allowance, and
 * baseboard, which does not.
 */
export const flooringBaseboard = defineScenario({
  id: 'flooring-baseboard',
  title: '地板包数与踢脚线长度',
  description: '根据房间尺寸、每包面积、损耗和门洞估算材料数量',
  category: 'life',
  keywords: ['地板', '木地板', '踢脚线', '包数', '装修'],
  inputs: [
    {id: 'lengthM', label: '房间长度', unit: 'm', min: 0},
    {id: 'widthM', label: '房间宽度', unit: 'm', min: 0},
    {id: 'packAreaM2', label: '每包覆盖面积', unit: 'm²', min: 0.001},
    percentInput('wastePercent', '铺装损耗', 8, true),
    {id: 'doorWidthM', label: '无需踢脚线的门洞宽度', unit: 'm', defaultValue: 0.9, min: 0, advanced: true},
  ],
  calculate(values) {
    const length = readFiniteNumber(values, 'lengthM');
    const width = readFiniteNumber(values, 'widthM');
    const area = length * width * (1 + readFiniteNumber(values, 'wastePercent') / 100);
    // Packs are sold whole, so the quotient is rounded up. A 5 m by 4 m room with 8 % waste needs
    // 21.6 m²; packs of 2.2 m² give 9.82, so 10. The pack area relies on its declared minimum of
    // 0.001 as divisor.
    const packs = countUp(area / readFiniteNumber(values, 'packAreaM2'));
    // The perimeter less the door openings: 18 - 0.9 = 17.1 m for that room. The floor of zero
    // covers door widths larger than the perimeter, which would otherwise give a negative length.
    const baseboard = Math.max(0, 2 * (length + width) - readFiniteNumber(values, 'doorWidthM'));
    return {
      kind: 'estimate',
      summary: `建议购买 ${packs} 包，踢脚线约 ${formatSummaryDecimal(baseboard)}m`,
      outputs: [
        scenarioOutput('flooringPacks', '地板包数', packs, '包', 0),
        scenarioOutput('requiredAreaM2', '含损耗面积', area, 'm²'),
        scenarioOutput('baseboardLengthM', '踢脚线长度', baseboard, 'm'),
      ],
      formula: '包数 = 面积 × (1 + 损耗) ÷ 每包面积并向上取整',
    };
  },
});

/**
 * Wallpaper is counted in full-height strips and not by area, because offcuts shorter than the
 * wall cannot be used as a strip. The order is strips per roll, strips needed, then rolls.
 */
export const wallpaperRolls = defineScenario({
  id: 'wallpaper-rolls',
  title: '壁纸卷数',
  description: '根据墙面周长、墙高和卷材尺寸估算壁纸卷数',
  category: 'life',
  keywords: ['壁纸', '墙纸', '卷数', '墙高', '装修'],
  inputs: [
    {id: 'wallPerimeterM', label: '需铺贴墙面总长度', unit: 'm', min: 0},
    {id: 'wallHeightM', label: '墙面高度', unit: 'm', min: 0.001},
    {id: 'rollWidthM', label: '单卷宽度', unit: 'm', defaultValue: 0.53, min: 0.001},
    {id: 'rollLengthM', label: '单卷长度', unit: 'm', defaultValue: 10, min: 0.001},
    percentInput('wastePercent', '对花与裁切余量', 10, true),
  ],
  calculate(values) {
    // Rounded down, since a partial strip does not reach the full height. A 10 m roll on a 2.7 m
    // wall gives 3.7, so 3 strips; using 3.7 would understate the rolls needed.
    const stripsPerRoll = countDown(readFiniteNumber(values, 'rollLengthM') / readFiniteNumber(values, 'wallHeightM'));
    // A wall taller than the roll is long yields zero strips, and this count is the divisor for
    // the rolls below, so the case is caught first.
    if (stripsPerRoll < 1) fail('单卷长度不能小于墙面高度');
    const perimeter = readFiniteNumber(values, 'wallPerimeterM');
    const rollWidth = readFiniteNumber(values, 'rollWidthM');
    const waste = readFiniteNumber(values, 'wastePercent') / 100;
    // The allowance adds strips, not length per strip. A 14 m wall run with 0.53 m rolls needs
    // 26.4 strips, 29.06 with 10 % extra, so 30.
    const strips = countUp((perimeter / rollWidth) * (1 + waste));
    // Those 30 strips at 3 per roll make 10 rolls.
    const rolls = countUp(strips / stripsPerRoll);
    return {
      kind: 'estimate',
      summary: `建议购买 ${rolls} 卷壁纸`,
      outputs: [
        scenarioOutput('wallpaperRolls', '壁纸卷数', rolls, '卷', 0),
        scenarioOutput('requiredStrips', '所需幅数', strips, '幅', 0),
        scenarioOutput('stripsPerRoll', '每卷可裁幅数', stripsPerRoll, '幅', 0),
      ],
      formula: '卷数 = 所需幅数 ÷ 每卷可裁幅数并向上取整',
      assumptions: ['未扣除门窗，余量用于对花和裁切'],
    };
  },
});
