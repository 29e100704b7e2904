/** How many racks and spares a data centre needs, and how long it may be down. */
import {formatDurationText, formatSummaryNumber} from '../number-texts.ts';
import {readRequiredNumber, readSelectedOption} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';
import {countDown, countUp} from '../whole-counts.ts';

/**
 * The usable share of the IT capacity is divided by the power of one rack, and only whole racks
 * count. 1 MW at 80 % leaves 800 kW; at 7 kW per rack that is 114 racks drawing 798 kW.
 */
export const rackCapacity = defineScenario({
  id: 'rack-capacity',
  title: 'IT 容量可以支持多少机柜',
  description: '根据 IT 总容量和平均单柜功率估算机柜数量',
  category: 'data-center',
  keywords: ['机柜', '功率密度', 'MW', 'kW/柜'],
  inputs: [
    {id: 'itCapacityMw', label: 'IT 总容量', unit: 'MW', min: 0},
    {id: 'rackPowerKw', label: '平均单柜功率', unit: 'kW/柜', min: 0},
    percentInput('targetUtilization', '目标利用率', 80, true),
  ],
  calculate(values) {
    const capacityKw = 1000 * readRequiredNumber(values, 'itCapacityMw');
    const rackPower = readRequiredNumber(values, 'rackPowerKw', {allowZero: false});
    // A minimum of 1 % is passed along with the read, so the share does not drop to zero and plan
    // for no racks at all.
    const utilization = readRequiredNumber(values, 'targetUtilization', {min: 1}) / 100;
    // Rounding goes down, as one more rack would exceed the target load. The allocated power is
    // computed from this whole count, so it can fall short of the usable capacity.
    const racks = countDown((capacityKw * utilization) / rackPower);
    return {
      kind: 'estimate',
      summary: `目标利用率下约可部署 ${racks} 个机柜`,
      outputs: [
        scenarioOutput('rackCount', '机柜数量', racks, '柜', 0),
        scenarioOutput('allocatedKw', '分配负载', racks * rackPower, 'kW'),
      ],
      formula: '机柜数量 = IT 容量 × 目标利用率 ÷ 平均单柜功率',
      assumptions: ['所有机柜按相同平均功率计算'],
    };
  },
});

/**
 * Turns the number of modules that carry the load into the number to install. For 3 needed modules
 * the schemes give 4, 5 and 6; plain 'n', or an unknown scheme, returns 3 unchanged.
 */
function withSpares(needed: number, scheme: string) {
  if (scheme === 'n+1') return needed + 1;
  if (scheme === 'n+2') return needed + 2;
  return scheme === '2n' ? 2 * needed : needed;
}

/**
 * The load fixes the base count N, and the chosen scheme adds the spares. For 1000 kW on 300 kW
 * modules N is 4, so N+1 installs 5 modules with 1500 kW in total.
 */
export const redundancyModules = defineScenario({
  id: 'redundancy-modules',
  title: 'N+1、N+2 与 2N 模块数量',
  description: '根据负载和单模块容量计算冗余配置数量',
  category: 'data-center',
  keywords: ['N+1', 'N+2', '2N', '冗余', 'UPS', '冷机'],
  inputs: [
    {id: 'loadKw', label: '设计负载', unit: 'kW', min: 0},
    {id: 'moduleKw', label: '单模块容量', unit: 'kW', min: 0},
    {
      id: 'redundancy',
      label: '冗余方式',
      defaultValue: 'n+1',
      options: [
        {value: 'n', label: 'N（无冗余）'},
        {value: 'n+1', label: 'N+1'},
        {value: 'n+2', label: 'N+2'},
        {value: '2n', label: '2N'},
      ],
    },
  ],
  calculate(values) {
    const load = readRequiredNumber(values, 'loadKw');
    const moduleSize = readRequiredNumber(values, 'moduleKw', {allowZero: false});
    // The base count is made whole before spares are added. With 2N the order matters: 3.33
    // becomes 4 and then 8, whereas doubling first would give 6.67 and only 7 modules.
    const needed = countUp(load / moduleSize);
    const modules = withSpares(needed, readSelectedOption(values, 'redundancy'));
    return {
      kind: 'formula',
      summary: `需要 ${modules} 个 ${formatSummaryNumber(moduleSize)}kW 模块`,
      outputs: [
        scenarioOutput('moduleCount', '模块数量', modules, '个', 0),
        scenarioOutput('installedCapacityKw', '装机容量', modules * moduleSize, 'kW'),
        scenarioOutput('baseN', '满足负载的 N', needed, '个', 0),
      ],
      formula: 'N = 向上取整(设计负载 ÷ 单模块容量)，再按冗余方式增加模块',
    };
  },
});

/**
 * The unavailable share of a period is the downtime it permits. At the default 99.99 % that is
 * 3153.6 s in 365 days, 259.2 s in 30 days and about 60.5 s in a week.
 */
export const slaDowntime = defineScenario({
  id: 'sla-downtime',
  title: 'SLA 可用率与允许停机时间',
  description: '计算指定可用率对应的年、月、周允许停机时间',
  category: 'data-center',
  keywords: ['SLA', '可用率', '停机时间', '99.99', 'uptime'],
  inputs: [{id: 'availability', label: '可用率', unit: '%', defaultValue: 99.99, min: 0, max: 100, step: 0.001}],
  calculate(values) {
    // Availability is a percentage from 0 to 100, so this fraction runs from 1 down to 0. At 100 %
    // no downtime is left, and at 0 % the whole period is.
    const unavailable = 1 - readRequiredNumber(values, 'availability') / 100;
    // A day counts as 86,400 seconds, and the result is in seconds for the summary and outputs
    // alike. The year is a fixed 365 days, without leap days.
    const downtimeIn = (days: number) => days * 86400 * unavailable;
    return {
      kind: 'formula',
      summary: `每年允许停机约 ${formatDurationText(downtimeIn(365))}`,
      outputs: [
        scenarioOutput('yearSeconds', '每年', downtimeIn(365), '秒', 1),
        scenarioOutput('monthSeconds', '每 30 天', downtimeIn(30), '秒', 1),
        scenarioOutput('weekSeconds', '每周', downtimeIn(7), '秒', 1),
      ],
      formula: '允许停机时间 = 统计周期 × (1 − 可用率)',
    };
  },
});
