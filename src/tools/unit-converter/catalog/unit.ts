/** What a unit is: a name, and the way to its category's base unit and back. Labels are in the source language. */

/** The subject that a category of units, or a calculator, is listed under. */
export type TopicCategory = 'common' | 'life' | 'engineering' | 'electrical' | 'data-center' | 'digital' | 'science';

type Conversion = (value: number) => number;

export type UnitDefinition<Id extends string = string> = {
  /** Stands in addresses that people keep: never rename one. */
  id: Id;
  label: string;
  symbol: string;
  aliases?: readonly string[];
  toBase: Conversion;
  fromBase: Conversion;
};

export type UnitCategory = {
  id: string;
  label: string;
  description: string;
  category: TopicCategory;
  keywords: readonly string[];
  /** A category opens converting its first unit to its second. The base unit is the one with the factor 1. */
  units: readonly UnitDefinition[];
};

export const customUnit = <const Id extends string>(
  id: Id,
  label: string,
  symbol: string,
  toBase: Conversion,
  fromBase: Conversion,
  aliases?: readonly string[],
): UnitDefinition<Id> => ({id, label, symbol, aliases, toBase, fromBase});

/** A unit that is `factor` base units. */
export function linearUnit<const Id extends string>(
  id: Id,
  label: string,
  symbol: string,
  factor: number,
  aliases?: readonly string[],
) {
  const toBase = (value: number) => value * factor;
  const fromBase = (value: number) => value / factor;
  return customUnit(id, label, symbol, toBase, fromBase, aliases);
}

/** A unit that grows as the base unit shrinks, as miles per gallon do against litres per 100 km: value × base = `product`. */
export function reciprocalUnit<const Id extends string>(
  id: Id,
  label: string,
  symbol: string,
  product: number,
  aliases?: readonly string[],
) {
  const invert = (value: number) => {
    if (value <= 0) throw new Error('该单位要求输入大于 0 的数值');
    return product / value;
  };
  return customUnit(id, label, symbol, invert, invert, aliases);
}
