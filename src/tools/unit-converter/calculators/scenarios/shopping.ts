/** Buying, selling and sending. */
import {difference} from '../difference.ts';
import {formatSummaryDecimal, formatSummaryNumber} from '../number-texts.ts';
import {readFiniteNumber, readRequiredNumber} from '../readers.ts';
import {defineScenario, percentInput, scenarioOutput} from '../scenario.ts';

/**
 * The divisor says how many cubic centimetres count as one kilogram, so a smaller one makes the
 * same parcel heavier. The parcel's actual weight is not an input and is not compared.
 */
export const volumetricWeight = defineScenario({
  id: 'volumetric-weight',
  title: '物流体积重量',
  description: '按包裹尺寸和承运商体积系数计算计费体积重量',
  category: 'science',
  keywords: ['体积重量', '物流', '快递', '空运', '计费重量'],
  inputs: [
    {id: 'lengthCm', label: '长度', unit: 'cm', min: 0},
    {id: 'widthCm', label: '宽度', unit: 'cm', min: 0},
    {id: 'heightCm', label: '高度', unit: 'cm', min: 0},
    {id: 'divisor', label: '承运商体积系数', defaultValue: 6000, min: 0, advanced: true},
  ],
  calculate(values) {
    const length = readRequiredNumber(values, 'lengthCm');
    const width = readRequiredNumber(values, 'widthCm');
    const height = readRequiredNumber(values, 'heightCm');
    const volume = length * width * height;
    // A parcel of 60 × 40 × 30 cm has 72000 cm³, which at the default 6000 counts as 12 kg. The
    // same volume over 1e6 is 0.072 m³. The read excludes a zero divisor, which the input's
    // minimum of 0 would admit.
    const weight = volume / readRequiredNumber(values, 'divisor', {allowZero: false});
    return {
      kind: 'formula',
      summary: `体积重量为 ${formatSummaryNumber(weight)}kg`,
      outputs: [
        scenarioOutput('volumetricWeightKg', '体积重量', weight, 'kg'),
        scenarioOutput('volumeM3', '包裹体积', volume / 1e6, 'm³'),
      ],
      formula: '体积重量(kg) = 长(cm) × 宽(cm) × 高(cm) ÷ 体积系数',
      assumptions: ['体积系数使用你填写的承运商规则'],
    };
  },
});

/**
 * The percentage is the part taken off, not the part paid: 20 means paying 80 % of the original
 * price. At 100 the price becomes zero.
 */
export const discountPrice = defineScenario({
  id: 'discount-price',
  title: '折扣与最终价格',
  description: '计算折扣金额、单件成交价和多件总价',
  category: 'life',
  keywords: ['折扣', '打折', '优惠', '最终价格'],
  inputs: [
    {id: 'originalPrice', label: '原价', unit: '元', min: 0},
    {id: 'discountPercent', label: '优惠比例', unit: '%', defaultValue: 20, min: 0, max: 100},
    {id: 'quantity', label: '数量', unit: '件', defaultValue: 1, min: 1, step: 1, advanced: true},
  ],
  calculate(values) {
    const original = readRequiredNumber(values, 'originalPrice');
    // This price is kept unrounded and reused for the saving and the total, so rounding is not
    // multiplied by the quantity. 9.99 less 15 % is 8.4915, and four of them come to 33.966, where
    // a price rounded to 8.49 would give 33.96.
    const price = original * (1 - readRequiredNumber(values, 'discountPercent') / 100);
    return {
      kind: 'formula',
      summary: `折后单价 ${formatSummaryNumber(price)} 元`,
      outputs: [
        scenarioOutput('finalPrice', '折后单价', price, '元', 2),
        scenarioOutput('savedAmount', '每件节省', original - price, '元', 2),
        scenarioOutput('totalPrice', '总价', price * readRequiredNumber(values, 'quantity'), '元', 2),
      ],
      formula: '折后价 = 原价 × (1 − 优惠比例)',
    };
  },
});

/**
 * Each item is reduced to a price per unit before comparing, so both net contents must be in the
 * same unit for the result to mean anything.
 */
export const unitPriceComparison = defineScenario({
  id: 'unit-price-comparison',
  title: '商品单价比较',
  description: '比较不同价格和净含量商品的单位价格与节省比例',
  category: 'life',
  keywords: ['单价', '比价', '净含量', '哪个划算', '购物'],
  inputs: [
    {id: 'itemAPrice', label: '商品 A 价格', unit: '元', min: 0},
    {id: 'itemAQuantity', label: '商品 A 净含量', unit: '单位', min: 0.001},
    {id: 'itemBPrice', label: '商品 B 价格', unit: '元', min: 0},
    {id: 'itemBQuantity', label: '商品 B 净含量', unit: '单位', min: 0.001},
  ],
  calculate(values) {
    // The contents are divisors here and in the next line, kept above zero by their declared
    // minimum of 0.001. Prices may be zero.
    const a = readFiniteNumber(values, 'itemAPrice') / readFiniteNumber(values, 'itemAQuantity');
    const b = readFiniteNumber(values, 'itemBPrice') / readFiniteNumber(values, 'itemBQuantity');
    // The sign carries the verdict: negative means A is cheaper per unit, positive means B is.
    const gap = difference(a, b);
    // The saving is relative to the dearer item. A at 12 for 4 units costs 3 and B at 10 for 2.5
    // units costs 4, so the saving is 1 / 4 = 25 %. Testing for a zero gap first also covers two
    // free items, where the division would be 0 / 0.
    const saving = gap === 0 ? 0 : (Math.abs(gap) / Math.max(a, b)) * 100;
    return {
      kind: 'exact',
      summary: `${gap <= 0 ? '商品 A' : '商品 B'} 单价更低，约便宜 ${formatSummaryDecimal(saving, 2)}%`,
      outputs: [
        scenarioOutput('itemAUnitPrice', '商品 A 单价', a, '元/单位'),
        scenarioOutput('itemBUnitPrice', '商品 B 单价', b, '元/单位'),
        scenarioOutput('unitPriceSavingsPercent', '低价相对节省', saving, '%', 2),
      ],
      formula: '单位价格 = 价格 ÷ 净含量',
    };
  },
});

/**
 * Margin and markup share one profit but differ in base: margin is measured against the selling
 * price, markup against the cost. Both bases have a declared minimum of 0.001 because they are
 * divisors.
 */
export const marginMarkup = defineScenario({
  id: 'margin-markup',
  title: '毛利率与加价率',
  description: '根据成本和售价计算利润、毛利率与成本加价率',
  category: 'life',
  keywords: ['毛利率', '加价率', '利润', '成本', '售价'],
  inputs: [
    {id: 'costPrice', label: '成本', unit: '元', min: 0.001},
    {id: 'sellingPrice', label: '售价', unit: '元', min: 0.001},
  ],
  calculate(values) {
    const cost = readFiniteNumber(values, 'costPrice');
    const price = readFiniteNumber(values, 'sellingPrice');
    // Selling below cost is not blocked: the profit turns negative, and margin and markup turn
    // negative with it.
    const profit = price - cost;
    // A cost of 80 and a price of 100 give a profit of 20, a margin of 20 % and a markup of 20 /
    // 80 = 25 %.
    const margin = (profit / price) * 100;
    return {
      kind: 'formula',
      summary: `利润 ${formatSummaryDecimal(profit, 2)} 元，毛利率 ${formatSummaryDecimal(margin, 2)}%`,
      outputs: [
        scenarioOutput('profit', '利润', profit, '元', 2),
        scenarioOutput('marginPercent', '毛利率', margin, '%', 2),
        scenarioOutput('markupPercent', '加价率', (profit / cost) * 100, '%', 2),
      ],
      formula: '毛利率 = 利润 ÷ 售价；加价率 = 利润 ÷ 成本',
    };
  },
});

/**
 * The discount comes off before tax is worked out, so the tax is charged on the reduced price
 * only.
 */
export const salesTax = defineScenario({
  id: 'sales-tax',
  title: '折扣、税率与含税价格',
  description: '根据税前价格、折扣率和税率计算税额与最终价格',
  category: 'life',
  keywords: ['税率', '含税价', '未税价', '折扣', '购物'],
  inputs: [
    {id: 'preTaxPrice', label: '税前原价', unit: '元', min: 0},
    percentInput('discountPercent', '折扣率', 0),
    percentInput('taxRatePercent', '税率', 0),
  ],
  calculate(values) {
    // The entered price is taken as excluding tax. With a price of 100 and a 10 % discount this
    // gives 90.
    const discounted =
      readFiniteNumber(values, 'preTaxPrice') * (1 - readFiniteNumber(values, 'discountPercent') / 100);
    // Continuing with a 13 % rate, the tax is 11.7 and the final price 101.7; taxing the original
    // price would have given 13. Both values stay unrounded until they are put into the outputs.
    const tax = (discounted * readFiniteNumber(values, 'taxRatePercent')) / 100;
    return {
      kind: 'formula',
      summary: `最终含税价格 ${formatSummaryDecimal(discounted + tax, 2)} 元`,
      outputs: [
        scenarioOutput('discountedPrice', '折后税前价', discounted, '元', 2),
        scenarioOutput('taxAmount', '税额', tax, '元', 2),
        scenarioOutput('finalPrice', '最终含税价', discounted + tax, '元', 2),
      ],
      formula: '折后价 = 原价 × (1 − 折扣)；税额 = 折后价 × 税率',
    };
  },
});
