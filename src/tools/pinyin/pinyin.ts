/** Brings the dictionaries with it: the form fetches this module once it is on screen. */
import {ConverterBuilder} from 'opencc-js/core';
import * as toSimplified from 'opencc-js/preset/t2cn';
import {pinyin} from 'pinyin-pro';
import {markParticles} from './particles.ts';

const toneStyles = {tone: 'symbol', number: 'num', plain: 'none'} as const;

export type PinyinFormat = keyof typeof toneStyles;

/**
 * The words that decide between a character's readings are known in Simplified characters only. This is OpenCC's `t2s`,
 * which changes no vocabulary: 軟體 is read as it is written, not as 软件.
 */
const simplify = ConverterBuilder(toSimplified)({from: 't', to: 'cn'});

/**
 * Taiwan writes the particle 着 as 著 too, which is "zhù" only in these words. The exceptions among them are verbs and
 * their objects: 討論著, 看著書, 叫著名字.
 */
const PARTICLE_ZHE =
  /(?<!原|名|专|编|译|遗|拙|巨|显|昭|卓|土|所|(?<![讨议谈争辩评])论)著(?!名(?![字单片])|作(?!业)|者|述|称|录|书立)/g;

/** A blank goes between two syllables and nowhere else, so the text keeps its own layout. */
export function toPinyinText(text: string, format: PinyinFormat) {
  const read = (written: string) =>
    // By default the converter weighs probabilities, which get too small to be told apart in a long sentence.
    pinyin(written, {type: 'all', toneType: toneStyles[format], segmentit: 1});
  const originals = [...text];
  const simplified = markParticles(simplify(text).replace(PARTICLE_ZHE, '着').replaceAll('妳', '你'));
  const characters = read(simplified).map((character, index) => {
    const original = originals[index]!;
    // Some rare characters have a reading only in their Traditional form.
    return character.isZh || character.origin === original ? character : read(original)[0]!;
  });
  return characters
    .map(({isZh, result}, index) => (isZh && characters[index - 1]?.isZh ? ` ${result}` : result))
    .join('');
}
