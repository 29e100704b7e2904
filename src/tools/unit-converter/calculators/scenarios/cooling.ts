/** Heat that air and water carry away. */
import {BTUH_PER_KW, KW_PER_REFRIGERATION_TON, WATER_SPECIFIC_HEAT} from '../constants.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * The hourly airflow is divided by the room's volume to tell how many times the air is replaced
 * per hour. A room of 5 m × 4 m × 2.5 m holds 50 m³, so 200 m³/h makes 4 changes.
 */
export const airChanges = defineScenario({
  id: 'air-changes',
  title: '房间换气次数 ACH',
  description: '根据房间体积和送风量计算每小时换气次数',
  category: 'engineering',
  keywords: ['换气次数', 'ACH', '风量', '房间体积'],
  inputs: [
    {id: 'lengthM', label: '房间长度', unit: 'm', min: 0},
    {id: 'widthM', label: '房间宽度', unit: 'm', min: 0},
    {id: 'heightM', label: '房间高度', unit: 'm', min: 0},
    {id: 'airflowM3h', label: '送风量', unit: 'm³/h', min: 0},
  ],
  calculate(values) {
    // The three dimensions multiply into the divisor, so a single zero among them would break the
    // division. Each is therefore refused at zero, while zero airflow is valid and gives no air
    // changes.
    const length = readRequiredNumber(values, 'lengthM', {allowZero: false});
    const width = readRequiredNumber(values, 'widthM', {allowZero: false});
    const height = readRequiredNumber(values, 'heightM', {allowZero: false});
    const volume = length * width * height;
    const changes = readRequiredNumber(values, 'airflowM3h') / volume;
    return {
      kind: 'formula',
      summary: `每小时换气约 ${formatSummaryNumber(changes)} 次`,
      outputs: [
        scenarioOutput('ach', '换气次数', changes, '次/h'),
        scenarioOutput('roomVolume', '房间体积', volume, 'm³'),
      ],
      formula: 'ACH = 每小时风量 ÷ 房间体积',
    };
  },
});

/**
 * COP is the heat moved per unit of electricity, so dividing the cooling capacity by it gives the
 * electrical input. 35 kW of cooling at the default COP of 3.5 draws 10 kW.
 */
export const coolingInputPower = defineScenario({
  id: 'cooling-input-power',
  title: '冷量、COP 与输入功率',
  description: '区分设备制冷量和实际耗电功率',
  category: 'data-center',
  keywords: ['冷量', 'COP', '耗电', '冷机', '冷吨'],
  inputs: [
    {id: 'coolingKw', label: '制冷量', unit: 'kW', min: 0},
    {id: 'cop', label: 'COP', defaultValue: 3.5, min: 0, step: 0.1},
  ],
  calculate(values) {
    const cooling = readRequiredNumber(values, 'coolingKw');
    // A COP of zero would divide by zero and is refused here, since the input's minimum of 0 lets
    // it through. The refrigeration tons in the outputs come from the cooling capacity, not from
    // this input power.
    const inputPower = cooling / readRequiredNumber(values, 'cop', {allowZero: false});
    return {
      kind: 'formula',
      summary: `设备输入功率约 ${formatSummaryNumber(inputPower)}kW`,
      outputs: [
        scenarioOutput('inputPowerKw', '输入功率', inputPower, 'kW'),
        scenarioOutput('coolingRt', '制冷量', cooling / KW_PER_REFRIGERATION_TON, 'US RT'),
      ],
      formula: '输入功率 = 制冷量 ÷ COP',
      assumptions: ['COP 使用你填写的工况值'],
    };
  },
});

/**
 * The flow is whatever mass of water carries the heat away at the given temperature rise. With 100
 * kW, 5 °C and the 4.186 kJ/(kg·K) named in the assumptions, it is about 17.2 m³/h or 4.78 L/s.
 */
export const chilledWaterFlow = defineScenario({
  id: 'chilled-water-flow',
  title: '冷冻水流量与温差',
  description: '根据冷量和供回水温差计算常温水流量',
  category: 'data-center',
  keywords: ['冷冻水', '流量', '温差', '冷量', 'm3/h'],
  inputs: [
    {id: 'coolingKw', label: '制冷量', unit: 'kW', min: 0},
    {id: 'deltaT', label: '供回水温差', unit: '°C', defaultValue: 5, min: 0, step: 0.1},
  ],
  calculate(values) {
    const cooling = readRequiredNumber(values, 'coolingKw');
    // A zero temperature difference would need infinite flow, so it is refused. The smaller the
    // difference, the larger the flow: halving it doubles the result.
    const deltaT = readRequiredNumber(values, 'deltaT', {allowZero: false});
    // A kilowatt is a kilojoule per second, so 3600 turns the flow into an hourly one, and 1000 is
    // the water density in kg/m³ that turns mass into volume. Dividing m³/h by 3.6 afterwards
    // gives L/s.
    const flow = (3600 * cooling) / (1000 * WATER_SPECIFIC_HEAT * deltaT);
    return {
      kind: 'estimate',
      summary: `所需冷冻水流量约 ${formatSummaryNumber(flow)}m³/h`,
      outputs: [
        scenarioOutput('flowM3h', '水流量', flow, 'm³/h'),
        scenarioOutput('flowLs', '升/秒', flow / 3.6, 'L/s'),
      ],
      formula: '流量 = 冷量 ÷ (水密度 × 比热容 × 温差)',
      assumptions: ['水密度按 1000kg/m³、比热容按 4.186kJ/(kg·K)'],
    };
  },
});

/**
 * Cubic metres per second in one cubic foot per minute. A flow in m³/s is divided by it, not
 * multiplied, to get CFM.
 */
const M3_PER_SECOND_PER_CFM = 0.00047194745;

/**
 * This is the same heat balance as for chilled water, but density and specific heat are inputs
 * since they vary with the air. With the defaults and 10 kW, 10 ÷ (1.2 × 1.005 × 10) is about
 * 0.829 m³/s, which is about 2985 m³/h or 1757 CFM.
 */
export const coolingAirflow = defineScenario({
  id: 'cooling-airflow',
  title: '热负荷与所需风量',
  description: '根据显热负荷和送回风温差估算空气流量',
  category: 'data-center',
  keywords: ['风量', '热负荷', '温差', 'CFM', '机柜散热'],
  inputs: [
    {id: 'heatKw', label: '显热负荷', unit: 'kW', min: 0},
    {id: 'deltaT', label: '送回风温差', unit: '°C', defaultValue: 10, min: 0, step: 0.1},
    {id: 'airDensity', label: '空气密度', unit: 'kg/m³', defaultValue: 1.2, min: 0, step: 0.01, advanced: true},
    {
      id: 'specificHeat',
      label: '空气比热容',
      unit: 'kJ/(kg·K)',
      defaultValue: 1.005,
      min: 0,
      step: 0.001,
      advanced: true,
    },
  ],
  calculate(values) {
    const heat = readRequiredNumber(values, 'heatKw');
    const deltaT = readRequiredNumber(values, 'deltaT', {allowZero: false});
    // Density and specific heat are advanced inputs with defaults, yet they can be changed to
    // zero. Like the temperature difference they are factors of the divisor, so zero is refused
    // for each.
    const density = readRequiredNumber(values, 'airDensity', {allowZero: false});
    const specificHeat = readRequiredNumber(values, 'specificHeat', {allowZero: false});
    // The flow is kept per second because kilowatts are kilojoules per second. Both outputs start
    // from this unrounded value, one through 3600 and the other through the CFM constant.
    const flowPerSecond = heat / (density * specificHeat * deltaT);
    return {
      kind: 'estimate',
      summary: `所需风量约 ${formatSummaryNumber(3600 * flowPerSecond)}m³/h`,
      outputs: [
        scenarioOutput('airflowM3h', '风量', 3600 * flowPerSecond, 'm³/h'),
        scenarioOutput('airflowCfm', '风量', flowPerSecond / M3_PER_SECOND_PER_CFM, 'CFM'),
      ],
      formula: '风量 = 热负荷 ÷ (空气密度 × 比热容 × 温差)',
      assumptions: ['结果未计入漏风、海拔、湿度和气流组织影响'],
    };
  },
});

/**
 * The electrical load of the IT equipment is taken as heat one for one, then expressed in other
 * units and divided by the COP. A 100 kW load is 100 kW of heat and needs about 28.57 kW of
 * cooling input at COP 3.5.
 */
export const dataCenterHeatLoad = defineScenario({
  id: 'data-center-heat-load',
  title: '数据中心 IT 热负荷与冷量',
  description: '把 IT 功率换算为需要排出的热量、BTU/h、冷吨和制冷输入功率',
  category: 'data-center',
  keywords: ['IT热负荷', '冷量', '冷吨', 'BTU', 'COP', '数据中心'],
  inputs: [
    {id: 'itLoadKw', label: 'IT 设备功率', unit: 'kW', min: 0},
    {id: 'coolingCop', label: '制冷系统 COP', defaultValue: 3.5, min: 0.001, step: 0.1, advanced: true},
  ],
  calculate(values) {
    // No factor is applied between power and heat. Zero load is valid and gives zero in the other
    // outputs, as the COP's minimum of 0.001 keeps the one division by an input defined.
    const heat = readFiniteNumber(values, 'itLoadKw');
    const tons = heat / KW_PER_REFRIGERATION_TON;
    return {
      kind: 'estimate',
      summary: `IT 显热负荷约 ${formatSummaryDecimal(heat)}kW，等于 ${formatSummaryDecimal(tons)} 冷吨`,
      outputs: [
        scenarioOutput('heatLoadKw', '显热负荷', heat, 'kW'),
        scenarioOutput('heatLoadBtuh', '热负荷', BTUH_PER_KW * heat, 'BTU/h', 0),
        scenarioOutput('coolingRt', '所需冷量', tons, 'US RT'),
        scenarioOutput('coolingInputKw', '制冷输入功率', heat / readFiniteNumber(values, 'coolingCop'), 'kW'),
      ],
      formula: '稳态下 IT 输入电功率近似全部转化为热；制冷输入功率 = 热负荷 ÷ COP',
      assumptions: ['IT 设备输入功率最终以显热形式进入机房', '未计入照明、人员、围护结构、新风和冗余余量'],
    };
  },
});

/**
 * The floor area is multiplied by a load per square metre and a margin is added. For 20 m² at the
 * default 150 W/m² and 10 %, the load is 3 kW and the suggested capacity 3.3 kW.
 */
export const airConditionerSizing = defineScenario({
  id: 'air-conditioner-sizing',
  title: '房间空调冷量估算',
  description: '按房间面积和单位面积冷负荷估算所需制冷量',
  category: 'life',
  keywords: ['空调', '冷量', '匹数', '房间面积', 'BTU', '冷吨'],
  inputs: [
    {id: 'areaM2', label: '房间面积', unit: 'm²', min: 0},
    {
      id: 'coolingLoadWm2',
      label: '单位面积冷负荷',
      unit: 'W/m²',
      defaultValue: 150,
      min: 0.001,
      advanced: true,
      description: '普通住宅可从 120–180W/m² 起估，高日晒或设备多时应提高',
    },
    percentInput('capacityMargin', '容量余量', 10, true),
  ],
  calculate(values) {
    const area = readFiniteNumber(values, 'areaM2');
    const loadPerArea = readFiniteNumber(values, 'coolingLoadWm2');
    const margin = readFiniteNumber(values, 'capacityMargin') / 100;
    // The load per area is in watts, so 1000 brings it to kilowatts before the margin is applied.
    // BTU/h and tons are both derived from this final figure, so they include the margin too.
    const capacity = ((area * loadPerArea) / 1000) * (1 + margin);
    return {
      kind: 'estimate',
      summary: `建议制冷量约 ${formatSummaryDecimal(capacity)}kW`,
      outputs: [
        scenarioOutput('coolingKw', '建议制冷量', capacity, 'kW'),
        scenarioOutput('coolingBtuh', '建议制冷量', BTUH_PER_KW * capacity, 'BTU/h', 0),
        scenarioOutput('coolingRt', '折合冷吨', capacity / KW_PER_REFRIGERATION_TON, 'US RT'),
      ],
      formula: '制冷量 = 面积 × 单位面积冷负荷 × (1 + 余量)',
      warning: '仅作初步估算，实际选型还应考虑层高、朝向、保温、人数、设备和当地气候。',
    };
  },
});
