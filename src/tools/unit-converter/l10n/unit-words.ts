/** Units whose source text is Chinese. Every translated build shows these same words, in English and Latin letters. */
import type {TextMap} from './localization.ts';

/** By unit id. */
export const latinUnitSymbols: TextMap = {
  chi: 'chi',
  cun: 'cun',
  mu: 'mu',
  fen: 'fen',
  jin: 'jin',
  liang: 'liang',
};

/** By the unit of a scenario's input or output. Money is relabelled, never converted. */
export const unitTexts: TextMap = {
  元: '$',
  小时: 'hours',
  天: 'days',
  周: 'weeks',
  分钟: 'minutes',
  秒: 'seconds',
  '分钟/km': 'min/km',
  '次/h': 'ACH',
  个: 'modules',
  柜: 'racks',
  片: 'tiles',
  倍: '×',
  块: 'drives',
  份: 'servings',
  件: 'items',
  人: 'people',
  遍: 'coats',
  年: 'years',
  月: 'months',
  '元/kWh': '$/kWh',
  '元/L': '$/L',
  '元/m³': '$/m³',
  '小时/天': 'hours/day',
  'kWh/天': 'kWh/day',
  'GB/天': 'GB/day',
  'kW/柜': 'kW/rack',
  台: 'appliances',
  包: 'packs',
  卷: 'rolls',
  幅: 'drops',
  '块/m²': 'units/m²',
  '元/单位': '$/unit',
  '元/小时': '$/hour',
  岁: 'years',
  步: 'steps',
  'kcal/天': 'kcal/day',
  单位: 'units',
  时间单位: 'time units',
  相同时间单位: 'same time unit',
  '转/km': 'rev/km',
  时: 'hours',
};

/** By "scenario.input", ahead of `unitTexts`: one Chinese measure word counts many things. */
export const scenarioInputUnits: TextMap = {
  'half-life.initialAmount': 'units',
  'network-oversubscription.portCount': 'ports',
  'poe-power-budget.poePortCount': 'ports',
};

/** By output id, for the same reason. */
export const outputUnits: TextMap = {
  brickCount: 'units',
  exactBrickCount: 'units',
  halfLifePeriods: 'half-lives',
  remainingAmount: 'units',
  aggregateAccessGbps: 'Gbps',
  sharedBandwidthGbps: 'Gbps',
  activePoePorts: 'ports',
  parkingBillingIncrements: 'increments',
};

/** By the option's value. */
export const optionNames = {
  'n+1': 'N+1',
  'n+2': 'N+2',
  '2n': '2N',
  raid0: 'RAID 0',
  raid1: 'RAID 1',
  raid5: 'RAID 5',
  raid6: 'RAID 6',
  raid10: 'RAID 10',
} as const satisfies TextMap;
