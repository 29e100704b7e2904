/** Sites, walls and their light. */
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';
import {countUp} from '../whole-counts.ts';

/**
 * Average illuminance is the luminous flux that reaches the surface, spread evenly over its area.
 * With 3000 lm, 80 % utilization and 20 m², the result is 3000 × 0.8 ÷ 20 = 120 lx.
 */
export const lightingLux = defineScenario({
  id: 'lighting-lux',
  title: '流明、面积与平均照度',
  description: '根据光通量和受照面积计算理想平均照度',
  category: 'engineering',
  keywords: ['照明', '流明', '勒克斯', 'lux', '面积'],
  inputs: [
    {id: 'lumens', label: '有效光通量', unit: 'lm', min: 0},
    {id: 'areaM2', label: '受照面积', unit: 'm²', min: 0},
    percentInput('utilization', '光通利用率', 100, true),
  ],
  calculate(values) {
    const flux = readRequiredNumber(values, 'lumens');
    // The area is the divisor below, so zero has to be refused here; the input's own minimum of 0
    // would still admit it. Zero flux is left allowed and gives 0 lx.
    const area = readRequiredNumber(values, 'areaM2', {allowZero: false});
    // The input is a percentage and the formula needs a fraction. The default of 100 becomes
    // exactly 1, which the choice of kind below compares against.
    const utilization = readRequiredNumber(values, 'utilization') / 100;
    const illuminance = (flux * utilization) / area;
    // Only a utilization of exactly 1 counts as a plain formula; any other share makes the result
    // an estimate, because that share is itself a judgement.
    return {
      kind: utilization === 1 ? 'formula' : 'estimate',
      summary: `平均照度约 ${formatSummaryNumber(illuminance)}lx`,
      outputs: [scenarioOutput('lux', '平均照度', illuminance, 'lx')],
      formula: '平均照度 = 有效光通量 ÷ 受照面积',
      assumptions: ['实际照度还受配光、安装高度和表面反射影响'],
    };
  },
});

/**
 * Rise over run yields both the grade and the angle, and the two lengths together yield the slope
 * length. A rise of 1 m over a run of 2 m gives 50 %, about 26.57° and about 2.236 m.
 */
export const slopeAngle = defineScenario({
  id: 'slope-angle',
  title: '坡度、坡角与斜长',
  description: '根据高差和水平距离计算坡度百分比及角度',
  category: 'engineering',
  keywords: ['坡度', '坡角', '高差', '斜长', '百分坡度'],
  inputs: [
    {id: 'rise', label: '高差', unit: 'm', min: 0},
    {id: 'run', label: '水平距离', unit: 'm', min: 0},
  ],
  calculate(values) {
    const rise = readRequiredNumber(values, 'rise');
    // A run of zero would make the ratio infinite, so it is refused. A rise of zero is valid and
    // gives a flat 0 %, 0° and a slope length equal to the run.
    const run = readRequiredNumber(values, 'run', {allowZero: false});
    const grade = (rise / run) * 100;
    // Math.atan returns radians, hence the factor 180 ÷ π. The angle does not grow in step with
    // the grade: 100 % is 45°, and steeper slopes approach 90°.
    const angle = (180 * Math.atan(rise / run)) / Math.PI;
    return {
      kind: 'formula',
      summary: `坡度 ${formatSummaryNumber(grade)}%，坡角 ${formatSummaryNumber(angle)}°`,
      outputs: [
        scenarioOutput('slopePercent', '坡度', grade, '%'),
        scenarioOutput('angleDegree', '坡角', angle, '°'),
        scenarioOutput('slopeLength', '斜长', Math.hypot(rise, run), 'm'),
      ],
      formula: '坡度 = 高差 ÷ 水平距离；坡角 = arctan(高差 ÷ 水平距离)',
    };
  },
});

/**
 * The net volume is worked out first and the waste allowance is added on top. A slab of 10 m × 4 m
 * × 15 cm is 6 m³ net, or 6.3 m³ with the default 5 %.
 */
export const concreteVolume = defineScenario({
  id: 'concrete-volume',
  title: '混凝土体积与预留量',
  description: '按长、宽、厚度和损耗率计算浇筑体积',
  category: 'engineering',
  keywords: ['混凝土', '水泥', '浇筑', '立方米', '工程量'],
  inputs: [
    {id: 'lengthM', label: '长度', unit: 'm', min: 0},
    {id: 'widthM', label: '宽度', unit: 'm', min: 0},
    {id: 'thicknessCm', label: '厚度', unit: 'cm', min: 0},
    percentInput('wastePercent', '施工预留', 5, true),
  ],
  calculate(values) {
    const length = readFiniteNumber(values, 'lengthM');
    const width = readFiniteNumber(values, 'widthM');
    const thicknessCm = readFiniteNumber(values, 'thicknessCm');
    // Length and width are in metres but thickness is in centimetres, so the division by 100
    // brings the product to m³. A zero dimension simply gives a zero volume.
    const net = (length * width * thicknessCm) / 100;
    // The allowance is a share of the net volume, not of the ordered one: 5 % multiplies by 1.05
    // rather than dividing by 0.95.
    const ordered = net * (1 + readFiniteNumber(values, 'wastePercent') / 100);
    return {
      kind: 'formula',
      summary: `净体积 ${formatSummaryDecimal(net)}m³，含预留 ${formatSummaryDecimal(ordered)}m³`,
      outputs: [
        scenarioOutput('concreteVolumeM3', '净体积', net, 'm³'),
        scenarioOutput('orderedVolumeM3', '含预留体积', ordered, 'm³'),
      ],
      formula: '体积 = 长 × 宽 × 厚度',
    };
  },
});

/**
 * The wall area is divided by the area one brick takes up including its joint, then waste is added
 * and the count made whole. For 10 m² and the default brick, 10 ÷ 0.01575 is about 634.92, times
 * 1.05 is about 666.67, so 667 bricks.
 */
export const brickCount = defineScenario({
  id: 'brick-count',
  title: '砖块或砌块数量',
  description: '根据墙面面积、砖块尺寸、灰缝和损耗估算数量',
  category: 'engineering',
  keywords: ['砖块', '砌块', '墙体', '灰缝', '数量'],
  inputs: [
    {id: 'wallAreaM2', label: '墙面面积', unit: 'm²', min: 0},
    {id: 'brickLengthMm', label: '砖块长度', unit: 'mm', defaultValue: 240, min: 0.001},
    {id: 'brickHeightMm', label: '砖块高度', unit: 'mm', defaultValue: 53, min: 0.001},
    {id: 'mortarJointMm', label: '灰缝宽度', unit: 'mm', defaultValue: 10, min: 0, advanced: true},
    percentInput('wastePercent', '破损与切割损耗', 5, true),
  ],
  calculate(values) {
    const length = readFiniteNumber(values, 'brickLengthMm');
    const height = readFiniteNumber(values, 'brickHeightMm');
    const joint = readFiniteNumber(values, 'mortarJointMm');
    // One joint is added to each dimension, since neighbouring bricks share the joint between
    // them. The default gives 250 mm × 63 mm = 15,750 mm², and 1e6 turns that into 0.01575 m². The
    // divisor relies on the 0.001 mm minimum of both brick sizes to stay above zero, because the
    // joint may be 0.
    const areaPerBrick = ((length + joint) * (height + joint)) / 1e6;
    const exact = readFiniteNumber(values, 'wallAreaM2') / areaPerBrick;
    // Waste is applied to the exact quotient and rounding comes last, so the margin is not taken
    // on an already rounded count. The unrounded figure without waste is kept for the theoretical
    // output.
    const bricks = countUp(exact * (1 + readFiniteNumber(values, 'wastePercent') / 100));
    return {
      kind: 'estimate',
      summary: `建议准备 ${bricks} 块`,
      outputs: [
        scenarioOutput('brickCount', '建议数量', bricks, '块', 0),
        scenarioOutput('exactBrickCount', '理论数量', exact, '块', 2),
        scenarioOutput('bricksPerM2', '每平方米理论用量', 1 / areaPerBrick, '块/m²', 2),
      ],
      formula: '数量 = 墙面面积 ÷ (含灰缝砖块模数面积) × (1 + 损耗)',
      assumptions: ['按单层顺砌表面积计算，不含墙厚和复杂砌筑方式'],
    };
  },
});
