/** OpenCC with its dictionaries, over a megabyte of them: the form fetches this module once it is on screen. */
import {ConverterBuilder, type ConverterFunction} from 'opencc-js/core';
import * as toTraditional from 'opencc-js/preset/cn2t';
import * as toSimplified from 'opencc-js/preset/t2cn';

/** OpenCC's `s2twp` and `tw2sp`: Taiwan's characters and also its words, so that 软件 is 軟體. */
const builders = {
  s2t: () => ConverterBuilder(toTraditional)({from: 'cn', to: 'twp'}),
  t2s: () => ConverterBuilder(toSimplified)({from: 'twp', to: 'cn'}),
};

export type Direction = keyof typeof builders;

/** Building takes a noticeable moment, so it waits for the direction's first text and is never repeated. */
const converters: Partial<Record<Direction, ConverterFunction>> = {};

export function convertScript(text: string, direction: Direction) {
  converters[direction] ??= builders[direction]();
  return converters[direction](text);
}
