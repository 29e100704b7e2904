import {expect, test} from 'vitest';
import {scenarioOutput} from '../calculators/scenario.ts';
import {humanizeConverterId} from './humanize.ts';
import {language as de} from './texts/de.ts';
import english, {language as en} from './texts/en.ts';
import {language as es} from './texts/es.ts';
import {language as zh} from './texts/zh.ts';
import {translateScenarioError} from './translate-error.ts';
import {translatedLanguage} from './translated-language.ts';

const languages = {de, en, es, zh};

const without = <Value>(table: Record<string, Value>, key: string) =>
  Object.fromEntries(Object.entries(table).filter(([id]) => id !== key));

test.each([
  ['en', 1234.5678, undefined, '1,234.5678'],
  ['en', 1.005, 2, '1.01'],
  ['de', 1234.5, undefined, '1.234,5'],
  ['es', 1234, undefined, '1.234'],
  ['en', 1e-6, undefined, '0.000001'],
  ['en', 0.00002, 4, '0'],
  ['en', -0, undefined, '0'],
  ['en', 999999999999.9, undefined, '999,999,999,999.9'],
  ['de', 1e12, 8, '1.000000e+12'],
  ['zh', -5e-7, 2, '-5.00e-7'],
  ['zh', Number.NaN, undefined, '—'],
] as const)('%s writes %d with %s digits as %s', (locale, value, digits, text) =>
  expect(languages[locale].formatConverterNumber(value, digits)).toBe(text),
);

test.each([
  ['en', 1234.5, '$', '$1,234.5'],
  ['en', 0.5, '$/kWh', '0.5 $/kWh'],
  ['en', 1.4, '', '1.4'],
  ['en', 59.5, 'seconds', '59.5 seconds'],
  ['en', 89.5, 'seconds', '1 min 30 sec'],
  ['en', 90061, 'seconds', '1 d 1 hr 1 min'],
  ['es', 3660, 'seconds', '1 h 1 min'],
  ['zh', 1234.5, '元', '1,234.5 元'],
  ['zh', 86401, '秒', '1 天 1 秒'],
  ['en', 0.000125, 'J', '0.000125 J'],
  ['de', 0.00001, 'F', '0,00001 F'],
  ['en', 1.23456789, 'm', '1.2346 m'],
  ['en', 0.00004, '%', '0 %'],
] as const)('%s shows an output of %d %s as %s', (locale, value, unit, text) =>
  expect(languages[locale].formatOutputValue(scenarioOutput('id', '', value, unit))).toBe(text),
);

test.each([
  ['electricity-cost', {powerW: '1000'}, 'Energy use: 30 kWh'],
  ['solar-energy', {capacityKw: '10', peakSunHours: '4'}, 'Energy generated: 11,680 kWh'],
  ['margin-markup', {costPrice: '100', sellingPrice: '80'}, 'Profit: $-20'],
  ['pue-from-loads', {facilityLoadKw: '1400', itLoadKw: '1000'}, 'PUE: 1.4'],
  ['sla-downtime', {}, 'Per year: 3,153.6 seconds'],
  ['brick-count', {wallAreaM2: '10'}, 'Recommended quantity: 667 units'],
  ['capacitor-energy', {capacitanceUf: '10', capacitorVoltageV: '5'}, 'Stored energy: 0.000125 J'],
  ['half-life', {initialAmount: '10', elapsedTime: '10', halfLife: '0.01'}, 'Remaining amount: 9.3326e-301 units'],
])('the summary of %s states its first output', (id, values, summary) =>
  expect(en.runScenario(id, values).summary).toBe(summary),
);

test.each([
  ['electricity-cost', {}, 'Enter “Power”.'],
  ['electricity-cost', {powerW: 'abc'}, 'Enter a valid value for “Power”.'],
  ['electricity-cost', {powerW: '1', hoursPerDay: ''}, 'Enter “Use per day”.'],
  ['electricity-cost', {powerW: '1', days: '30.5'}, '“Number of days” must be a whole number.'],
  ['mechanical-energy', {massKg: '1', velocityMs: '-1'}, '“Velocity” cannot be less than 0.'],
  ['sleep-duration', {bedtimeHour: '24'}, '“Bedtime (24-hour clock)” cannot be greater than 23.99.'],
  ['audio-file-size', {channels: '5'}, 'Choose a valid “Channels”.'],
  ['download-time', {sizeGb: '1', speedMbps: '1', efficiency: '0.5'}, 'Value cannot be less than 1.'],
  ['electricity-runtime', {powerW: '0'}, 'This value cannot be zero.'],
  ['nothing', {}, 'Calculation scenario not found.'],
])('%s of %j fails with %s', (id, values, message) =>
  expect(() => en.runScenario(id, values)).toThrow(new Error(message)),
);

test('a label goes into a message as it is, and an unknown failure gets the general sentence', () => {
  const texts = {...english, inputLabels: {powerW: '$& $1'}};
  expect(translateScenarioError(texts, 'electricity-cost', new Error('请填写「电器功率」'))).toBe('Enter “$& $1”.');
  for (const failure of [new TypeError('x is undefined'), null])
    expect(translateScenarioError(texts, 'bmi', failure)).toBe('Check the input values and try again.');
});

test.each([
  ['electricity-cost', 'powerW', {unit: 'W', placeholder: 'e.g. 1000'}],
  ['electricity-cost', 'pricePerKwh', {unit: '$/kWh', defaultValue: 0.6, advanced: true}],
  ['network-oversubscription', 'portCount', {unit: 'ports'}],
  ['pipe-flow', 'velocityMs', {label: 'Flow velocity'}],
  ['battery-runtime', 'efficiency', {description: 'Includes inverter and discharge losses.'}],
  ['audio-file-size', 'bitDepth', {options: [{label: '16'}, {label: '24'}, {label: '32'}]}],
  ['audio-file-size', 'channels', {options: [{value: '1', label: 'Mono'}, {}, {}, {}]}],
  ['interest-effective-rate', 'compoundsPerYear', {options: [{value: '1', label: 'Annually'}, {}, {}, {}]}],
])('%s.%s takes its most specific texts', (scenarioId, inputId, expected) => {
  const {inputs} = en.scenarios.find(({id}) => id === scenarioId)!;
  expect(inputs.find(({id}) => id === inputId)).toMatchObject(expected);
});

test('a unit is searched by its id and symbol, not by its label or its Chinese names', () => {
  const {keywords, units} = en.unitCategories[0]!;
  expect(keywords).toEqual(expect.arrayContaining(['Length', 'kilometer', 'km', 'chi']));
  expect(keywords).not.toContain('Kilometre');
  expect(units.find(({id}) => id === 'kilometer')).toMatchObject({label: 'Kilometre', aliases: ['kilometer', 'km']});
});

test.each([
  ['itLoadMw', 'IT Load MW'],
  ['capacityMah', 'Capacity mAh'],
  ['data_center-pue', 'Data Center PUE'],
  ['n+1', 'N+1'],
  ['tebibyte-second', 'Tebibytes per second'],
])('the id %s reads %s', (id, label) => expect(humanizeConverterId(english, id)).toBe(label));

test('a missing category or scenario stops the load; missing notes fall back', () => {
  const unitCategoryTexts = without(english.unitCategoryTexts, 'pace');
  const scenarioTexts = without(english.scenarioTexts, 'bmi');
  expect(() => translatedLanguage({...english, unitCategoryTexts, scenarioTexts})).toThrow(
    'Missing English localization: pace, bmi',
  );

  const {runScenario} = translatedLanguage({...english, scenarioAssumptions: {}, scenarioWarnings: {}});
  expect(runScenario('three-phase-power', {currentA: 1})).toMatchObject({
    assumptions: ['Uses the values you provide and the standard relationship shown above.'],
    warning: english.warningFallback,
  });
  expect(runScenario('battery-runtime', {energyWh: 1, loadW: 1})).toMatchObject({
    assumptions: [english.scenarioTexts['battery-runtime'].assumption],
    warning: undefined,
  });
});
