const texts = {
  head: {
    title: 'Unit Converter – 234 Units and 100 Calculators',
    description:
      'Convert length, weight, temperature, power, and more, with calculators for everyday life, cooling, and data centers.',
    keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
  },
  mode: 'Converter mode',
  unitMode: 'Unit conversion',
  calculatorMode: 'Calculators',
  search: 'Search units and calculators',
  searchPlaceholder: 'Search units or scenarios · try min/mi, water cost, or kVA',
  topics: 'Subject categories',
  convertTag: 'Convert',
  calculateTag: 'Calculate',
  found: 'Results: {n}',
  noMatch: 'No matches. Try a unit symbol or a shorter search term.',
  choose: 'Choose a converter or calculator',
  chooseResult: 'Choose a search result',
  unitKind: 'Unit conversion',
  calculatorKind: 'Calculator',
  unitWorkspace: 'Unit conversion workspace',
  unitHeading: '{category} converter',
  from: 'From',
  fromUnit: 'From unit',
  swap: 'Swap units',
  to: 'To',
  toUnit: 'To unit',
  unitNote:
    'Standard unit definitions are calculated locally. Very large or small results use scientific notation automatically.',
  unitOption: '{unit} ({symbol})',
  /** By the sentence with which a conversion fails. */
  conversionErrorTexts: {
    '该单位要求输入大于 0 的数值': 'This unit requires a value greater than zero.',
    请输入有效数值: 'Enter a valid number.',
    未找到换算分类: 'Conversion category not found.',
    未找到换算单位: 'Conversion unit not found.',
    换算结果超出可用范围: 'The result is outside the supported range.',
    温度不能低于绝对零度: 'Temperature cannot be below absolute zero.',
  },
  conversionFailed: 'Unable to complete this conversion.',
  calculatorWorkspace: 'Calculator workspace',
  moreParameters: 'More parameters',
  waiting: 'Enter the required values to see the result and calculation method instantly.',
  calculationFailed: 'Unable to complete this calculation.',
  resultKinds: {exact: 'Exact conversion', formula: 'Standard formula', estimate: 'Parameter estimate'},
  copyOutput: 'Copy {label}',
  viewFormula: 'View formula and assumptions',
  localNote:
    'All conversions and formulas run locally in your browser. Inputs are not uploaded, and no live external service is required.',
  /** Further words that find a category or a calculator, by its id. The samples of the search fields stand here. */
  searchWords: {'household-water-cost': ['water cost', 'water bill']} as Partial<Record<string, string[]>>,
};

export type Texts = typeof texts;
export default texts;
