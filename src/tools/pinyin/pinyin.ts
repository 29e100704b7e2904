/** Brings the dictionaries with it: the form fetches this module once it is on screen. */
import {ConverterBuilder} from 'opencc-js/core';
import * as toSimplified from 'opencc-js/preset/t2cn';
import {pinyin} from 'pinyin-pro';

const toneStyles = {tone: 'symbol', number: 'num', plain: 'none'} as const;

export type PinyinFormat = keyof typeof toneStyles;

/**
 * The words that decide between a character's readings are known in Simplified characters only. This is OpenCC's `t2s`,
 * which changes no vocabulary: 軟體 is read as it is written, not as 软件.
 */
const simplify = ConverterBuilder(toSimplified)({from: 't', to: 'cn'});

/** A blank goes between two syllables and nowhere else, so the text keeps its own layout. */
export function toPinyinText(text: string, format: PinyinFormat) {
  const characters = pinyin(simplify(text), {type: 'all', toneType: toneStyles[format]});
  return characters
    .map(({isZh, result}, index) => (isZh && characters[index - 1]?.isZh ? ` ${result}` : result))
    .join('');
}
