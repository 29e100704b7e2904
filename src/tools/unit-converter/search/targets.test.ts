/*
 * Puts queries to the app's search in each language and compares the place that opens with the
 * expected one. `converterIn` loads the search for one locale and returns `opened`, which turns a
 * query into a short string such as "mass pound kilogram". English has a table of exact places;
 * the tests for all locales derive most queries from the catalog's own labels, symbols and ids, so
 * a new unit or calculator is covered without a new row.
 */
import {describe, expect, test} from 'vitest';
import {inLanguage} from '../../../lib/in-language.ts';
import {locales} from '../../../lib/locales.ts';

async function converterIn(locale: string) {
  const room = 'tools/unit-converter';
  // This has to come before the imports below, which are dynamic for that reason: the localized
  // lists and the search targets are built from the texts as their modules load.
  inLanguage(locale, [room, `${room}/l10n`, `${room}/search`, 'browser/search-words']);
  const {findToolSearchTarget} = await import('../../../browser/tool-search.ts');
  const {searchWordsOf} = await import('../../../browser/search-words/search-words.ts');
  const {default: places} = await import('../search.ts');
  const search = {...places, words: searchWordsOf('unit-converter')};
  const {localizedScenarios, localizedUnitCategories} = await import('../l10n/converter.ts');
  const {default: texts} = await import(`./texts/${locale}.ts`);
  /** What a query opens, as "item" or "item from to". */
  const opened = (query: string) => {
    const [, fragment] = findToolSearchTarget(query, search)?.href.split('#') ?? [];
    // The first value is the mode and is dropped. A category or a calculator leaves its id alone,
    // a conversion three ids, and a query without a hit the empty string.
    return [...new URLSearchParams(fragment).values()].slice(1).join(' ');
  };
  return {opened, scenarios: localizedScenarios, categories: localizedUnitCategories, texts};
}

describe('en', async () => {
  const {opened} = await converterIn('en');

  // One id means that a category or a calculator opened: "torr to atm" is no popular pair and ends
  // at the whole of pressure. Pairs are listed in both directions because their words are the same
  // and only the order tells them apart.
  test.each([
    ['kva', 'apparent-power kilovolt-ampere volt-ampere'],
    ['lbs', 'mass pound kilogram'],
    ['gal', 'volume gallon-us liter'],
    ['ml', 'volume milliliter fluid-ounce-us'],
    ['kg to lb', 'mass kilogram pound'],
    ['lb to kg', 'mass pound kilogram'],
    ['convert 5 kg to lb', 'mass kilogram pound'],
    ['pounds to kilos', 'mass pound kilogram'],
    ['inch cm', 'length inch centimeter'],
    ['m to ft', 'length meter foot'],
    ['meter to foot', 'length meter foot'],
    ['cm to ft', 'length centimeter foot'],
    ['km to m', 'length kilometer meter'],
    ['km to miles', 'length kilometer mile'],
    ['sq ft to sq m', 'area square-foot square-meter'],
    ['f to c', 'temperature fahrenheit celsius'],
    ['°C to °F', 'temperature celsius fahrenheit'],
    ['gallons in litres', 'volume gallon-us liter'],
    ['torr to atm', 'pressure'],
    ['speed', 'speed'],
    ['water cost', 'household-water-cost'],
    ['vat', 'sales-tax'],
    ['20% vat', 'sales-tax'],
    ['20% off', 'discount-price'],
    ['age', 'date-difference'],
    ['mortgage calculator', 'loan-payment'],
    ['percentage', 'percent-change'],
  ])('%j opens %s', (query, place) => expect(opened(query)).toBe(place));
});

/** Who types these means the better known unit: degrees Celsius, horsepower, kilocalories, kilobytes, hours. */
const ambiguous = new Set(
  `a c f gal gb h kb kn mb ms mv mw mω ns ph ps s μs 分 秒 時間 시간 カロリー 칼로리 calories calorías calorie calorias
  grad degrés grados gradi graus`.split(/\s+/),
);

/** What is sought in everyday life: litre, metre, kilometre, tonne, hour, and pounds to kilograms. */
const everyday = {
  zh: ['升', '米', '公里', '吨', '小时', '磅转公斤'],
  en: ['litre', 'metre', 'kilometre', 'tonne', 'hour', 'pounds in kg'],
  'zh-hant': ['公升', '公尺', '公里', '噸', '小時', '磅換算公斤'],
  ja: ['リットル', 'メートル', 'キロメートル', 'トン', '時間 分', 'ポンドをキロに'],
  ko: ['리터', '미터', '킬로미터', '톤', '시간 분', '파운드를 킬로로'],
  de: ['liter', 'meter', 'kilometer', 'tonne', 'stunde', 'pfund in kg'],
  fr: ['litre', 'mètre', 'kilomètre', 'tonne', 'heure', 'livres en kg'],
  es: ['litro', 'metro', 'kilómetro', 'tonelada', 'hora', 'libras a kilos'],
  it: ['litro', 'metro', 'chilometro', 'tonnellata', 'ora', 'libbre in chili'],
  pt: ['litro', 'metro', 'quilómetro', 'tonelada', 'hora', 'libras para quilos'],
};

// The cast hides a locale that has no row in `everyday`; its first test would then fail on
// `undefined`.
describe.each(locales.map(({slug}) => slug as keyof typeof everyday))('%s', async (locale) => {
  const {opened, scenarios, categories, texts} = await converterIn(locale);

  test('everyday units open their own conversion', () => {
    // Only the item and the source unit are compared, so the target of "pounds in kg" isn't
    // checked here. Each row of `everyday` must keep the order of `units` below.
    const places = everyday[locale].map((query) => opened(query).split(' ').slice(0, 2).join(' '));
    const units = ['volume liter', 'length meter', 'length kilometer', 'mass metric-ton', 'time hour', 'mass pound'];
    expect(places).toEqual(units);
  });

  test('a unit is found by its label, its symbol and its id, in capitals or not, and converted to another', () => {
    const strays = categories.flatMap(({id: item, units}) =>
      units.flatMap((unit) => {
        // Any other unit of the same category will do as the target, since the likely one is a
        // matter of habit.
        const fitting = units.filter((other) => other !== unit).map((other) => `${item} ${unit.id} ${other.id}`);
        const names = [unit.label, unit.symbol, unit.id];
        // Ambiguity is judged in lower case, so leaving out "mw" leaves out both mW and MW.
        const queries = [...names, ...names.map((name) => name.toLowerCase())].filter(
          (name) => !ambiguous.has(name.toLowerCase()),
        );
        return queries.filter((query) => !fitting.includes(opened(query))).map((query) => `${query}: ${opened(query)}`);
      }),
    );
    expect(strays).toEqual([]);
  });

  test('a category or a calculator is found by its name', () => {
    const named = [...categories.map(({id, label}) => [label, id]), ...scenarios.map(({id, title}) => [title, id])];
    // A name that opens a conversion is a stray too, as three ids never equal the one expected.
    const strays = named.filter(([name, id]) => opened(name!) !== id || opened(name!.toLowerCase()) !== id);
    // This one is also in the name of its unit.
    expect(strays.map(([name]) => name)).toEqual(locale === 'ko' ? ['무효 전력'] : []);
  });

  test('everyday words belong to a category or a calculator that there is', () => {
    // Each key must be an existing id, but not every id needs a key. A mistyped key would
    // otherwise go unnoticed, as the targets look words up by id.
    const ids = [...categories, ...scenarios].map(({id}) => id);
    expect(ids).toEqual(expect.arrayContaining(Object.keys(texts.everydayWords)));
  });
});
