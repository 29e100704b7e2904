/** What the type check can't see in a translation, looked for in everything that each language shows. */
import {describe, expect, test} from 'vitest';
import {locales} from '../../../lib/locales.ts';
import type {CalculatorScenario} from '../calculators/scenario.ts';
import type {ConverterLanguage} from './language.ts';
import {language as source} from './texts/zh.ts';

/** Values that every scenario accepts: its defaults, and 10 where it has none. */
const acceptedValues = ({inputs}: CalculatorScenario) =>
  Object.fromEntries(
    inputs.map(({id, defaultValue, inputType}) => [id, defaultValue ?? (inputType === 'date' ? '2024-01-01' : 10)]),
  );

const resultsOf = ({scenarios}: ConverterLanguage) =>
  scenarios.map((scenario) => ({id: scenario.id, ...scenario.calculate(acceptedValues(scenario))}));

function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
}

const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);

// Japanese and Traditional Chinese share most characters with the source, but none of these common ones.
const simplifiedOnly = /[电计时间长积负载换压频储转类线缆额预设备费价币质热风块单总气应为仅]/;

describe.each(locales.map(({slug}) => slug).filter((slug) => slug !== 'zh'))('%s', async (locale) => {
  const language: ConverterLanguage = (await import(`./texts/${locale}.ts`)).language;
  const results = resultsOf(language);

  test('states as many assumptions as the calculation makes', () => {
    const counts = (of: typeof results) => of.map(({id, assumptions}) => `${id}: ${assumptions?.length}`);
    expect(counts(results)).toEqual(counts(resultsOf(source)));
  });

  test('gives no two neighbours one name', () => {
    const {unitCategories, scenarios} = language;
    const inputs = scenarios.map(({inputs}) => inputs);
    const options = inputs.flat().map(({options}) => options ?? []);
    const lists = [unitCategories, ...unitCategories.map(({units}) => units), ...inputs, ...options];
    expect([
      ...lists.flatMap((list) => repeated(list.map(({label}) => label))),
      ...repeated(scenarios.map(({title}) => title)),
      ...results.flatMap(({outputs}) => repeated(outputs.map(({label, unit}) => `${label} ${unit}`))),
    ]).toEqual([]);
  });

  test('shows no source text and no stray blank', () => {
    const leftOver = locale === 'ja' || locale === 'zh-hant' ? simplifiedOnly : /\p{Script=Han}/u;
    expect(textsIn([language, results]).filter((text) => leftOver.test(text) || text !== text.trim())).toEqual([]);
  });
});
