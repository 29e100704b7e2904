import {expect, test} from 'vitest';
import {toPinyinText} from './pinyin.ts';

test.each([
  ['tone', 'nǐ hǎo ma lǜ'],
  ['number', 'ni3 hao3 ma0 lü4'],
  ['plain', 'ni hao ma lü'],
] as const)('the format %s writes %s', (format, expected) => expect(toPinyinText('你好吗绿', format)).toBe(expected));

test.each([
  ['銀行，音樂', 'yín háng，yīn yuè', 'Traditional words find their reading'],
  ['軟體', 'ruǎn tǐ', 'Taiwan’s words are read as written'],
  ['妳看著我笑著說', 'nǐ kàn zhe wǒ xiào zhe shuō', 'Taiwan’s 妳 and its particle 著'],
  ['睡著，著急，討論著', 'shuì zháo，zháo jí，tǎo lùn zhe', '著 with the other readings of 着'],
  ['名著，著名，显著', 'míng zhù，zhù míng，xiǎn zhù', '著 that is no particle'],
  ['紅蟳，魟', 'hóng xún，hóng', 'characters that only their Traditional form has a reading for'],
  ['跑得快，得到，你得去', 'pǎo de kuài，dé dào，nǐ děi qù', 'three readings of 得'],
  ['他得了奖，心安理得，彼得', 'tā dé le jiǎng，xīn ān lǐ dé，bǐ dé', '得 that is no particle'],
  ['慢慢地走，安全地带', 'màn màn de zǒu，ān quán dì dài', 'two readings of 地'],
  ['更好地理解，严重地质灾害', 'gèng hǎo de lǐ jiě，yán zhòng dì zhì zāi hài', '地 before what looks like its word'],
  ['你好abc你好', 'nǐ hǎoabcnǐ hǎo', 'no blank beside other characters'],
  [' 你好 你好\n世界 ', ' nǐ hǎo nǐ hǎo\nshì jiè ', 'blanks and lines stay as they are'],
  ['你👨‍👩‍👧好𠀀银行', 'nǐ👨‍👩‍👧hǎo𠀀yín háng', 'emoji and characters without a reading stay whole'],
])('%j is %j: %s', (text, expected) => expect(toPinyinText(text, 'tone')).toBe(expected));

test('a word is read in a long sentence as it is by itself', () =>
  expect(toPinyinText('传统上，队长来自贵族或军人家庭，是大多数沙丘游民排的核心。', 'tone')).toContain('duì zhǎng'));
