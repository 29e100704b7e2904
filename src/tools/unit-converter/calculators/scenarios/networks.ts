/** Links, by cable and by radio. */
import {difference} from '../difference.ts';
import {formatDurationText, formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * A transfer time is the file size in megabits divided by the usable part of the link speed. A
 * size of zero is accepted and gives zero seconds, while speed and utilization are divisors and
 * have stricter reads in `calculate`.
 */
export const downloadTime = defineScenario({
  id: 'download-time',
  title: '文件下载或上传时间',
  description: '根据文件大小和网络速率计算理论传输时间',
  category: 'digital',
  keywords: ['下载时间', '上传时间', '网速', 'Mbps', 'GB'],
  inputs: [
    {id: 'sizeGb', label: '文件大小', unit: 'GB', min: 0, placeholder: '例如 10'},
    {id: 'speedMbps', label: '网络速率', unit: 'Mbps', min: 0, placeholder: '例如 100'},
    percentInput('efficiency', '链路利用率', 100, true),
  ],
  calculate(values) {
    const gigabytes = readRequiredNumber(values, 'sizeGb');
    // The input's own minimum of 0 would let zero through, so the read rules it out: speed is part
    // of the divisor below.
    const speed = readRequiredNumber(values, 'speedMbps', {allowZero: false});
    // The percentage becomes a fraction here. Its lower bound of 1 keeps the fraction at 0.01 or
    // more, so the divisor cannot shrink to zero.
    const utilization = readRequiredNumber(values, 'efficiency', {min: 1}) / 100;
    // One decimal gigabyte is 8000 megabits, which cancels against Mbps and leaves seconds. For 10
    // GB at 100 Mbps that is 80000 / 100 = 800 s at full utilization, and 80000 / 80 = 1000 s at
    // 80 %.
    const seconds = (8000 * gigabytes) / (speed * utilization);
    // An entry of 100 divides to exactly 1, so the strict comparison is dependable. Below that the
    // result rests on a guessed utilization and is labelled an estimate.
    return {
      kind: utilization === 1 ? 'formula' : 'estimate',
      summary: `预计需要 ${formatDurationText(seconds)}`,
      outputs: [
        scenarioOutput('seconds', '传输时间', seconds, '秒', 1),
        scenarioOutput('minutes', '分钟', seconds / 60, '分钟', 2),
      ],
      formula: '时间(s) = 文件大小(GB) × 8000 ÷ 网络速率(Mbps) ÷ 利用率',
      assumptions: ['GB 按十进制 1GB = 1000MB 计算'],
    };
  },
});

/**
 * Wavelength and period both come from the one frequency in hertz; the propagation speed affects
 * the wavelength alone.
 */
export const frequencyWavelength = defineScenario({
  id: 'frequency-wavelength',
  title: '频率、周期与波长',
  description: '根据频率和传播速度计算周期与波长',
  category: 'digital',
  keywords: ['频率', '波长', '周期', 'GHz', '射频', '光'],
  inputs: [
    {id: 'frequencyMhz', label: '频率', unit: 'MHz', min: 0},
    {
      id: 'propagationSpeed',
      label: '传播速度',
      unit: 'm/s',
      defaultValue: 299792458,
      min: 0,
      advanced: true,
      description: '默认使用真空光速',
    },
  ],
  calculate(values) {
    // Converting to hertz first lets both results divide by the same value, and that is why zero
    // is ruled out at this read.
    const hertz = 1e6 * readRequiredNumber(values, 'frequencyMhz', {allowZero: false});
    // Metres per second over hertz gives metres. At 100 MHz and the default speed this is
    // 299792458 / 1e8, about 2.998 m, and the period below is 1e9 / 1e8 = 10 ns.
    const wavelength = readRequiredNumber(values, 'propagationSpeed') / hertz;
    return {
      kind: 'formula',
      summary: `波长约 ${formatSummaryNumber(wavelength)}m`,
      outputs: [
        scenarioOutput('wavelengthM', '波长', wavelength, 'm'),
        scenarioOutput('periodNs', '周期', 1e9 / hertz, 'ns'),
      ],
      formula: '波长 = 传播速度 ÷ 频率；周期 = 1 ÷ 频率',
    };
  },
});

/**
 * Transmit power and gain have no minimum, because dBm is logarithmic and drops below zero under 1
 * mW, and a net gain can be negative too. Loss is entered as a positive magnitude with a minimum
 * of 0, since the formula subtracts it.
 */
export const rfLinkBudget = defineScenario({
  id: 'rf-link-budget',
  title: '射频或光链路预算',
  description: '根据发射功率、增益和线路损耗计算接收功率',
  category: 'digital',
  keywords: ['链路预算', 'dBm', '损耗', '增益', '接收功率', '光纤'],
  inputs: [
    {id: 'txPowerDbm', label: '发射功率', unit: 'dBm'},
    {id: 'totalGainDb', label: '总增益', unit: 'dB', defaultValue: 0},
    {id: 'totalLossDb', label: '总损耗', unit: 'dB', defaultValue: 0, min: 0},
  ],
  calculate(values) {
    const transmitted = readRequiredNumber(values, 'txPowerDbm');
    const gain = readRequiredNumber(values, 'totalGainDb');
    const loss = readRequiredNumber(values, 'totalLossDb');
    // Decibel values add and subtract where plain powers would multiply and divide. With 20 dBm
    // sent, 10 dB gain and 33 dB loss the result is -3 dBm, which the output below turns into 10
    // ** -0.3, about 0.5 mW.
    const received = difference(transmitted + gain, loss);
    return {
      kind: 'formula',
      summary: `接收功率约 ${formatSummaryNumber(received)}dBm`,
      outputs: [
        scenarioOutput('rxPowerDbm', '接收功率', received, 'dBm'),
        scenarioOutput('rxPowerMw', '接收功率', 10 ** (received / 10), 'mW', 8),
      ],
      formula: '接收功率(dBm) = 发射功率 + 总增益 − 总损耗',
    };
  },
});

/**
 * The ratio compares what all access ports could carry together with what the uplink carries;
 * above 1 the ports can ask for more than the uplink has.
 */
export const networkOversubscription = defineScenario({
  id: 'network-oversubscription',
  title: '网络超售比与共享带宽',
  description: '根据接入端口数量、端口速率和上联带宽计算超售比',
  category: 'data-center',
  keywords: ['网络', '超售比', '上联', '端口', '带宽', '机柜'],
  inputs: [
    {id: 'portSpeedGbps', label: '单个接入端口速率', unit: 'Gbps', min: 0},
    {id: 'portCount', label: '接入端口数量', unit: '个', min: 1, step: 1},
    {id: 'uplinkGbps', label: '上联总带宽', unit: 'Gbps', min: 0.001},
  ],
  calculate(values) {
    // Port count and uplink both end up as divisors. These reads pass no option against zero, so
    // the divisions lean on the declared minimums of 1 port and 0.001 Gbps.
    const ports = readFiniteNumber(values, 'portCount');
    const uplink = readFiniteNumber(values, 'uplinkGbps');
    const access = readFiniteNumber(values, 'portSpeedGbps') * ports;
    // With 48 ports of 1 Gbps on a 10 Gbps uplink, access is 48 Gbps and the ratio 4.8. The
    // average share per port is then 10 / 48, about 0.21 Gbps.
    const ratio = access / uplink;
    return {
      kind: 'formula',
      summary: `接入与上联超售比为 ${formatSummaryDecimal(ratio, 2)}:1`,
      outputs: [
        scenarioOutput('aggregateAccessGbps', '接入总带宽', access, 'Gbps'),
        scenarioOutput('oversubscriptionRatio', '超售倍数', ratio, ':1', 2),
        scenarioOutput('sharedBandwidthGbps', '全端口同时使用时平均带宽', uplink / ports, 'Gbps'),
      ],
      formula: '超售比 = 接入端口总带宽 ÷ 上联总带宽',
      assumptions: ['未计入协议开销、流量方向、链路聚合哈希和实际业务并发'],
    };
  },
});

/**
 * The budget is worked back from the devices to the supply: ports in use, then their combined
 * draw, then the larger power needed to cover supply losses.
 */
export const poePowerBudget = defineScenario({
  id: 'poe-power-budget',
  title: 'PoE 交换机功率预算',
  description: '根据端口数量、终端功耗、使用率和供电效率估算所需 PoE 预算',
  category: 'data-center',
  keywords: ['PoE', '交换机', '功率预算', '摄像头', '无线 AP', '端口'],
  inputs: [
    {id: 'poePortCount', label: 'PoE 端口数量', unit: '个', min: 1, step: 1},
    {id: 'devicePowerW', label: '单个终端最大功耗', unit: 'W', min: 0},
    percentInput('activePortPercent', '预计同时使用端口', 100),
    percentInput('poeEfficiencyPercent', 'PoE 供电效率', 90, true),
  ],
  calculate(values) {
    // The count stays fractional because it is an expected average: 24 ports at 75 % give 18, but
    // 10 ports at 25 % give 2.5.
    const activePorts =
      (readFiniteNumber(values, 'poePortCount') * readFiniteNumber(values, 'activePortPercent')) / 100;
    const devicePower = activePorts * readFiniteNumber(values, 'devicePowerW');
    // The efficiency has to be above zero because the budget is divided by it.
    const efficiency = readFiniteNumber(values, 'poeEfficiencyPercent', {positive: true}) / 100;
    // Losses raise the power that must be supplied, so the draw is divided by the efficiency and
    // not multiplied. 18 active ports at 15 W draw 270 W, which at 90 % needs a budget of 300 W.
    const budget = devicePower / efficiency;
    return {
      kind: 'estimate',
      summary: `建议 PoE 功率预算不低于 ${formatSummaryDecimal(budget)}W`,
      outputs: [
        scenarioOutput('requiredPoeBudgetW', '所需 PoE 功率预算', budget, 'W'),
        scenarioOutput('activePoePorts', '预计同时使用端口', activePorts, '个', 1),
        scenarioOutput('endpointPowerW', '终端合计功耗', devicePower, 'W'),
      ],
      formula: '功率预算 = 端口数 × 使用率 × 单终端功耗 ÷ 供电效率',
      assumptions: ['所有终端按相同最大功耗估算', '未计入交换机自身功耗、线缆压降和启动浪涌'],
      warning: '最终选型还应核对每端口 PoE 等级和整机总预算。',
    };
  },
});
