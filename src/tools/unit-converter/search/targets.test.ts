import {expect, test} from 'vitest';
import {findToolSearchTarget} from '../../../browser/tool-search.ts';
import {localizedScenarios, localizedUnitCategories} from '../l10n/converter.ts';
import search from '../search.ts';

/** What a query opens, as "item" or "item from to". */
function opened(query: string) {
  const [, fragment] = findToolSearchTarget(query, search)?.href.split('#') ?? [];
  return [...new URLSearchParams(fragment).values()].slice(1).join(' ');
}

test.each([
  ['kva', 'apparent-power kilovolt-ampere volt-ampere'],
  ['lbs', 'mass pound kilogram'],
  ['gal', 'volume gallon-us liter'],
  ['kg to lb', 'mass kilogram pound'],
  ['lb to kg', 'mass pound kilogram'],
  ['pounds to kilos', 'mass pound kilogram'],
  ['inch cm', 'length inch centimeter'],
  ['m to ft', 'length meter foot'],
  ['cm to ft', 'length centimeter foot'],
  ['km to m', 'length kilometer meter'],
  ['km to miles', 'length kilometer mile'],
  ['f to c', 'temperature fahrenheit celsius'],
  ['°C to °F', 'temperature celsius fahrenheit'],
  ['gallons in litres', 'volume gallon-us liter'],
  ['torr to atm', 'pressure'],
  ['speed', 'speed'],
  ['water cost', 'household-water-cost'],
])('%j opens %s', (query, place) => expect(opened(query)).toBe(place));

test('every unit is found by its label, its symbol and its id, and converted to another of its kind', () => {
  const strays = localizedUnitCategories.flatMap(({id: item, units}) =>
    units.flatMap((unit) => {
      const fitting = units.filter((other) => other !== unit).map((other) => `${item} ${unit.id} ${other.id}`);
      const queries = [unit.label, unit.symbol, unit.id].filter((query) => !fitting.includes(opened(query)));
      return queries.map((query) => `${query}: ${opened(query)}`);
    }),
  );
  // Few who type these mean the speed of light or the galileo.
  expect(strays).toEqual(['c: temperature celsius fahrenheit', 'gal: volume gallon-us liter']);
});

test('every category and calculator is found by its name', () => {
  for (const {id, label} of localizedUnitCategories) expect(opened(label), label).toBe(id);
  for (const {id, title} of localizedScenarios) expect(opened(title), title).toBe(id);
});
