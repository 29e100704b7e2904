/** How much of a disk is left for data. */
import {fail} from '../fail.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readOptionValue, readRequiredNumber, readSelectedOption} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/** How many disks' worth of data an array holds; 0 when the level can't be built of so many. */
function dataDisks(level: string, disks: number) {
  if (level === 'raid1') return disks >= 2 ? 1 : 0;
  if (level === 'raid5') return disks >= 3 ? disks - 1 : 0;
  if (level === 'raid6') return disks >= 4 ? disks - 2 : 0;
  if (level === 'raid10') return disks >= 4 && disks % 2 === 0 ? disks / 2 : 0;
  return disks;
}

export const raidCapacity = defineScenario({
  id: 'raid-capacity',
  title: 'RAID 可用容量',
  description: '计算 RAID 0/1/5/6/10 和热备盘后的可用容量',
  category: 'digital',
  keywords: ['RAID', '磁盘', '可用容量', '热备盘', '存储'],
  inputs: [
    {id: 'diskCount', label: '磁盘数量', unit: '块', min: 1, step: 1},
    {id: 'diskSizeTb', label: '单盘容量', unit: 'TB', min: 0},
    {
      id: 'raidLevel',
      label: 'RAID 级别',
      defaultValue: 'raid6',
      options: [
        {value: 'raid0', label: 'RAID 0'},
        {value: 'raid1', label: 'RAID 1'},
        {value: 'raid5', label: 'RAID 5'},
        {value: 'raid6', label: 'RAID 6'},
        {value: 'raid10', label: 'RAID 10'},
      ],
    },
    {id: 'hotSpares', label: '热备盘数量', unit: '块', defaultValue: 0, min: 0, step: 1, advanced: true},
  ],
  calculate(values) {
    const disks = readRequiredNumber(values, 'diskCount');
    const size = readRequiredNumber(values, 'diskSizeTb');
    const active = disks - readRequiredNumber(values, 'hotSpares');
    if (active < 1) fail('热备盘数量必须小于磁盘总数');
    const usable = dataDisks(readSelectedOption(values, 'raidLevel'), active);
    if (usable === 0) fail('当前磁盘数量不满足所选 RAID 的最低要求');
    return {
      kind: 'formula',
      summary: `可用原始容量为 ${formatSummaryNumber(usable * size)}TB`,
      outputs: [
        scenarioOutput('usableTb', '可用容量', usable * size, 'TB'),
        scenarioOutput('rawTb', '原始容量', disks * size, 'TB'),
        scenarioOutput('capacityEfficiency', '容量利用率', (usable / disks) * 100, '%', 2),
      ],
      formula: '按相同容量磁盘和标准 RAID 容量关系计算',
      warning: '未计入文件系统、格式化、厂商保留空间和十进制/二进制显示差异。',
    };
  },
});

export const backupCapacity = defineScenario({
  id: 'backup-capacity',
  title: '备份保留容量',
  description: '根据每日新增量、保留周期、压缩比和预留空间估算容量',
  category: 'digital',
  keywords: ['备份', '保留周期', '容量', '压缩率', '存储'],
  inputs: [
    {id: 'dailyGb', label: '每日备份数据量', unit: 'GB/天', min: 0},
    {id: 'retentionDays', label: '保留周期', unit: '天', min: 1, step: 1},
    {
      id: 'compressionRatio',
      label: '压缩比',
      defaultValue: 1,
      min: 0,
      advanced: true,
      description: '不压缩填 1；压缩到一半填 2',
    },
    percentInput('reservePercent', '预留空间', 20, true),
  ],
  calculate(values) {
    const daily = readRequiredNumber(values, 'dailyGb');
    const days = readRequiredNumber(values, 'retentionDays');
    const compression = readRequiredNumber(values, 'compressionRatio', {allowZero: false});
    const reserve = readRequiredNumber(values, 'reservePercent') / 100;
    const gigabytes = ((daily * days) / compression) * (1 + reserve);
    return {
      kind: 'estimate',
      summary: `建议预留约 ${formatSummaryNumber(gigabytes / 1000)}TB`,
      outputs: [
        scenarioOutput('capacityTb', '建议容量', gigabytes / 1000, 'TB'),
        scenarioOutput('capacityGb', '建议容量', gigabytes, 'GB'),
      ],
      formula: '容量 = 每日数据量 × 保留天数 ÷ 压缩比 × (1 + 预留比例)',
      assumptions: ['每日新增量和压缩比保持稳定'],
    };
  },
});

export const storageRedundancy = defineScenario({
  id: 'storage-redundancy',
  title: '存储副本与纠删码容量',
  description: '比较多副本和 k+m 纠删码下的可用容量与存储效率',
  category: 'digital',
  keywords: ['存储', '副本', '纠删码', '可用容量', '冗余'],
  inputs: [
    {id: 'rawCapacityTb', label: '原始总容量', unit: 'TB', min: 0},
    {
      id: 'storageMode',
      label: '冗余方式',
      defaultValue: 'replication',
      options: [
        {value: 'replication', label: '多副本'},
        {value: 'erasure', label: 'k+m 纠删码'},
      ],
    },
    {id: 'replicaCount', label: '副本总数', defaultValue: 3, min: 1, step: 1, advanced: true},
    {id: 'dataShards', label: '数据分片 k', defaultValue: 8, min: 1, step: 1, advanced: true},
    {id: 'parityShards', label: '校验分片 m', defaultValue: 3, min: 1, step: 1, advanced: true},
  ],
  calculate(values) {
    const raw = readFiniteNumber(values, 'rawCapacityTb');
    const replicated = readOptionValue(values, 'storageMode') === 'replication';
    const replicas = readFiniteNumber(values, 'replicaCount');
    const data = readFiniteNumber(values, 'dataShards');
    const parity = readFiniteNumber(values, 'parityShards');
    const usable = raw / (replicated ? replicas : (data + parity) / data);
    const efficiency = raw === 0 ? 0 : (usable / raw) * 100;
    return {
      kind: 'formula',
      summary: `理论可用容量 ${formatSummaryDecimal(usable)}TB，存储效率 ${formatSummaryDecimal(efficiency, 2)}%`,
      outputs: [
        scenarioOutput('usableCapacityTb', '理论可用容量', usable, 'TB'),
        scenarioOutput('storageEfficiencyPercent', '存储效率', efficiency, '%', 2),
        scenarioOutput('redundancyOverheadTb', '冗余占用', raw - usable, 'TB'),
      ],
      formula: replicated ? '可用容量 = 原始容量 ÷ 副本总数' : '可用容量 = 原始容量 × k ÷ (k + m)',
      warning: '未计入文件系统、元数据、预留空间、故障域和最小节点数量要求。',
    };
  },
});
