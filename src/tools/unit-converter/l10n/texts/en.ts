/*
 * Supplies the English wording and, through its type, the shape that the other translated
 * languages are checked against. The object is built from the English tables plus the texts here,
 * then given to translatedLanguage together with a function that words durations. Texts is derived
 * from the object itself, so a new key added here normally becomes a compile error in each
 * language that claims to satisfy Texts, until that language has it too.
 */
import type {ConverterWords, UnitConverterLocalization} from '../localization.ts';
import type {Tables} from '../tables/en.ts';
import tables from '../tables/en.ts';
import {translatedLanguage} from '../translated-language.ts';

/**
 * The Record<string, unknown> in the satisfies clause admits top-level keys that ConverterWords
 * does not name, so a misspelled extra key is not reported here. Using satisfies instead of a type
 * annotation keeps the exact keys in typeof texts, which Texts relies on.
 */
const texts = {
  ...tables,
  tag: 'en',
  topicCategoryLabels: {
    common: {label: 'Common', description: 'Length, area, mass, temperature, and everyday units'},
    life: {label: 'Everyday', description: 'Home, travel, renovation, and personal calculations'},
    engineering: {label: 'Engineering', description: 'Mechanical, fluid, building, and HVAC formulas'},
    electrical: {label: 'Power & Energy', description: 'Electrical power, circuits, batteries, and energy'},
    'data-center': {label: 'Data Center & Cooling', description: 'PUE, UPS, racks, cooling, and redundancy'},
    digital: {label: 'Digital & Telecom', description: 'Networks, storage, RF, images, video, and audio'},
    science: {label: 'Science & Math', description: 'Lab, agriculture, logistics, and general math'},
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Velocity',
  },
  scenarioOutputLabels: {
    'solar-energy.energyKwh': 'Energy generated',
  },
  optionLabels: {
    n: 'N (no redundancy)',
    single: 'Single phase',
    three: 'Three phase',
    copper: 'Copper',
    aluminum: 'Aluminium',
    male: 'Male',
    female: 'Female',
    replication: 'Replication',
    erasure: 'k+m erasure coding',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Stereo',
    'audio-file-size.channels.6': '5.1 channels',
    'audio-file-size.channels.8': '7.1 channels',
    'interest-effective-rate.compoundsPerYear.1': 'Annually',
    'interest-effective-rate.compoundsPerYear.4': 'Quarterly',
    'interest-effective-rate.compoundsPerYear.12': 'Monthly',
    'interest-effective-rate.compoundsPerYear.365': 'Daily',
    'bmr-tdee.activityFactor.1.2': 'Sedentary',
    'bmr-tdee.activityFactor.1.375': 'Lightly active',
    'bmr-tdee.activityFactor.1.55': 'Moderately active',
    'bmr-tdee.activityFactor.1.725': 'Very active',
    'bmr-tdee.activityFactor.1.9': 'Extra active',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Complete all required fields.',
    请输入有效数值: 'Enter a valid number.',
    '该数值不能为 0': 'This value cannot be zero.',
    '该数值必须大于 0': 'This value must be greater than zero.',
    请选择有效选项: 'Choose a valid option.',
    请输入有效日期: 'Enter a valid date.',
    '设施总负载不能小于 IT 负载': 'Total facility load cannot be lower than IT equipment load.',
    热备盘数量必须小于磁盘总数: 'The hot-spare count must be lower than the total drive count.',
    '当前磁盘数量不满足所选 RAID 的最低要求': 'The drive count does not meet the minimum for the selected RAID level.',
    目标浓度不能高于原液浓度: 'Target concentration cannot exceed stock concentration.',
    目标水温不能低于初始水温: 'Target water temperature cannot be lower than the starting temperature.',
    单卷长度不能小于墙面高度: 'Roll length cannot be less than wall height.',
    静息心率必须低于估算最大心率: 'Resting heart rate must be lower than the estimated maximum heart rate.',
    目标电量不能低于起始电量: 'Target SOC cannot be lower than starting SOC.',
    '水平像素和垂直像素不能同时为 0': 'Horizontal and vertical pixels cannot both be zero.',
    'LED 正向压降必须小于电源电压': 'LED forward voltage must be lower than the supply voltage.',
    本期水表读数不能小于上期读数: 'The current water-meter reading cannot be lower than the previous reading.',
    本期燃气表读数不能小于上期读数: 'The current gas-meter reading cannot be lower than the previous reading.',
    入睡和起床时刻不能相同: 'Bedtime and wake time cannot be the same.',
    未找到计算场景: 'Calculation scenario not found.',
    '计算结果超出可用范围，请检查输入参数': 'The result is outside the supported range. Check the input values.',
  },
  errorFallback: 'Check the input values and try again.',
  warningFallback: 'Check the stated assumptions before using this result for design or purchasing decisions.',
} satisfies ConverterWords & Record<string, unknown>;

/**
 * Kept outside texts, so Texts does not ask other languages for these words.
 */
const durationWords = {day: 'd', hour: 'hr', minute: 'min', second: 'sec'};

/**
 * Joins count and unit with a space and has no plural forms: 1 and 'hour' give "1 hr", 2 and
 * 'hour' give "2 hr".
 */
export const language = translatedLanguage(texts, (count, unit) => `${count} ${durationWords[unit]}`);
/** Which shared labels need an exception differs from language to language. */
type LabelExceptions = Pick<UnitConverterLocalization, 'scenarioInputLabels' | 'scenarioOutputLabels'>;
/**
 * Omit leaves out the table keys, which Tables already describes, and scenarioOutputLabels, so a
 * language need not repeat the 'solar-energy.energyKwh' exception. scenarioInputLabels is not left
 * out: 'mechanical-energy.velocityMs' is therefore required in each language, while
 * LabelExceptions leaves room for further ones such as 'bmi.heightCm' in German and French.
 */
export type Texts = Tables & LabelExceptions & Omit<typeof texts, keyof Tables | 'scenarioOutputLabels'>;
export default texts;
