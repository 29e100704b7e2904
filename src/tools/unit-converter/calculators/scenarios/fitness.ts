/** Running, walking and sleeping. */
import {fail} from '../fail.ts';
import {formatPace, formatSummaryDecimal} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Turns a few figures about a run, a walk, a heartbeat or a night into pace, speed, training zones
 * and sleep time. Each scenario stands alone: calculate reads its inputs by id, converts units,
 * then returns a summary sentence alongside the numeric outputs. Inputs that cannot give a
 * meaningful answer together, such as a resting heart rate above the estimated maximum, end in
 * fail before a result is built. Outputs carry their own display precision, so the arithmetic
 * works on unrounded values.
 */
export const runningPace = defineScenario({
  id: 'running-pace',
  title: '跑步配速与平均速度',
  description: '根据距离和完成时间计算每公里配速',
  category: 'life',
  keywords: ['跑步', '配速', '马拉松', '速度'],
  inputs: [
    {id: 'distanceKm', label: '距离', unit: 'km', min: 0},
    {id: 'timeMinutes', label: '完成时间', unit: '分钟', min: 0},
  ],
  calculate(values) {
    const distance = readRequiredNumber(values, 'distanceKm', {allowZero: false});
    const minutes = readRequiredNumber(values, 'timeMinutes', {allowZero: false});
    // Both inputs must be nonzero, because distance divides here and minutes divide in the speed
    // output. 50 minutes over 10 km gives 5 minutes per km and 12 km/h.
    const pace = minutes / distance;
    return {
      kind: 'formula',
      summary: `平均配速 ${formatPace(pace)}/km`,
      outputs: [
        scenarioOutput('paceMinutes', '每公里配速', pace, '分钟/km', 3),
        scenarioOutput('speedKmh', '平均速度', distance / (minutes / 60), 'km/h', 2),
      ],
      formula: '配速 = 完成时间 ÷ 距离',
    };
  },
});

export const heartRateZones = defineScenario({
  id: 'heart-rate-zones',
  title: '心率训练区间',
  description: '按 Karvonen 储备心率法估算五个训练区间',
  category: 'life',
  keywords: ['心率', '训练区间', 'Karvonen', '最大心率', '运动'],
  inputs: [
    {id: 'ageYears', label: '年龄', unit: '岁', min: 1, step: 1},
    {id: 'restingHeartRate', label: '静息心率', unit: 'bpm', defaultValue: 60, min: 1, advanced: true},
  ],
  calculate(values) {
    // Age 40 gives a maximum of 180; with a resting rate of 60 the reserve is 120, and zone two
    // runs from 132 to 144 bpm.
    const maximum = 220 - readFiniteNumber(values, 'ageYears');
    const resting = readFiniteNumber(values, 'restingHeartRate');
    const reserve = maximum - resting;
    // A reserve of zero would collapse the zones into one value, and a negative one would put each
    // upper bound below its lower bound.
    if (reserve <= 0) fail('静息心率必须低于估算最大心率');
    // Intensity is a share of the reserve, not of the maximum: 0 gives the resting rate and 1 the
    // maximum. Neighbouring zones share a boundary because both sides call this with the same
    // intensity.
    const rateAt = (intensity: number) => resting + intensity * reserve;
    return {
      kind: 'estimate',
      summary: `估算最大心率 ${formatSummaryDecimal(maximum, 0)}bpm，二区约 ${formatSummaryDecimal(rateAt(0.6), 0)}–${formatSummaryDecimal(rateAt(0.7), 0)}bpm`,
      outputs: [
        scenarioOutput('maxHeartRate', '估算最大心率', maximum, 'bpm', 0),
        scenarioOutput('zone1Low', '一区下限', rateAt(0.5), 'bpm', 0),
        scenarioOutput('zone1High', '一区上限', rateAt(0.6), 'bpm', 0),
        scenarioOutput('zone2Low', '二区下限', rateAt(0.6), 'bpm', 0),
        scenarioOutput('zone2High', '二区上限', rateAt(0.7), 'bpm', 0),
        scenarioOutput('zone3Low', '三区下限', rateAt(0.7), 'bpm', 0),
        scenarioOutput('zone3High', '三区上限', rateAt(0.8), 'bpm', 0),
        scenarioOutput('zone4Low', '四区下限', rateAt(0.8), 'bpm', 0),
        scenarioOutput('zone4High', '四区上限', rateAt(0.9), 'bpm', 0),
        scenarioOutput('zone5Low', '五区下限', rateAt(0.9), 'bpm', 0),
        scenarioOutput('zone5High', '五区上限', rateAt(1), 'bpm', 0),
      ],
      formula: '目标心率 = 静息心率 + (估算最大心率 − 静息心率) × 强度',
      warning: '最大心率和训练区间仅为经验估算；有基础疾病或不适时应咨询专业人员。',
    };
  },
});

export const stepsDistance = defineScenario({
  id: 'steps-distance',
  title: '步数、距离与平均速度',
  description: '根据步数、步幅和用时估算行走距离与速度',
  category: 'life',
  keywords: ['步数', '步幅', '距离', '走路', '速度'],
  inputs: [
    {id: 'steps', label: '步数', unit: '步', min: 0, step: 1},
    {id: 'strideCm', label: '平均步幅', unit: 'cm', defaultValue: 70, min: 0},
    {id: 'durationMinutes', label: '用时', unit: '分钟', defaultValue: 60, min: 0.001, advanced: true},
  ],
  calculate(values) {
    // Steps times stride is in centimetres, and 100,000 cm make a kilometre: 10,000 steps of 70 cm
    // come to 7 km.
    const distance = (readFiniteNumber(values, 'steps') * readFiniteNumber(values, 'strideCm')) / 100_000;
    // Minutes become hours before dividing. The input's 0.001 minimum is what keeps this divisor
    // above zero, since no check is made here.
    const speed = distance / (readFiniteNumber(values, 'durationMinutes') / 60);
    return {
      kind: 'estimate',
      summary: `估算距离 ${formatSummaryDecimal(distance)}km，平均速度 ${formatSummaryDecimal(speed)}km/h`,
      outputs: [
        scenarioOutput('distanceKm', '估算距离', distance, 'km'),
        scenarioOutput('speedKmh', '平均速度', speed, 'km/h'),
      ],
      formula: '距离 = 步数 × 平均步幅',
      assumptions: ['步幅在全程保持为填写的平均值'],
    };
  },
});

export const sleepDuration = defineScenario({
  id: 'sleep-duration',
  title: '跨午夜睡眠时长',
  description: '根据入睡与起床时刻计算跨午夜时长，并扣除夜间清醒时间',
  category: 'life',
  keywords: ['睡眠', '入睡', '起床', '跨午夜', '时长'],
  inputs: [
    {id: 'bedtimeHour', label: '入睡时刻（24 小时制）', unit: '时', defaultValue: 23, min: 0, max: 23.99, step: 0.25},
    {id: 'wakeHour', label: '起床时刻（24 小时制）', unit: '时', defaultValue: 7, min: 0, max: 23.99, step: 0.25},
    {id: 'awakeMinutes', label: '夜间清醒时间', unit: '分钟', defaultValue: 0, min: 0, advanced: true},
  ],
  calculate(values) {
    const bedtime = readFiniteNumber(values, 'bedtimeHour');
    const wake = readFiniteNumber(values, 'wakeHour');
    // Equal times could mean either no sleep or a full 24 hours, so they are refused instead of
    // guessed at.
    if (wake === bedtime) fail('入睡和起床时刻不能相同');
    // A wake time earlier on the clock belongs to the next day, so 24 is added: 23 to 7 gives 7 +
    // 24 − 23 = 8 hours, while 1 to 9 is a plain 8. The result always lies below 24 for times
    // within the declared range.
    const inBed = wake > bedtime ? wake - bedtime : wake + 24 - bedtime;
    // Awake time has no upper limit tied to time in bed, so the result stops at zero instead of
    // going negative. Eight hours in bed with 30 minutes awake leaves 7.5.
    const asleep = Math.max(0, inBed - readFiniteNumber(values, 'awakeMinutes') / 60);
    return {
      kind: 'formula',
      summary: `在床时长 ${formatSummaryDecimal(inBed, 2)} 小时，估算睡眠 ${formatSummaryDecimal(asleep, 2)} 小时`,
      outputs: [
        scenarioOutput('sleepHours', '估算睡眠时长', asleep, '小时', 2),
        scenarioOutput('timeInBedHours', '在床时长', inBed, '小时', 2),
        scenarioOutput('sleepMinutes', '估算睡眠分钟数', 60 * asleep, '分钟', 0),
      ],
      formula: '跨午夜时长 = 起床时刻 + 24 − 入睡时刻；睡眠时长 = 在床时长 − 清醒时间',
      warning: '这里只做时间差计算，不评估睡眠质量，也不提供医疗建议。',
    };
  },
});
