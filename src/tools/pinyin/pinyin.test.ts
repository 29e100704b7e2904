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
  ['你好abc你好', 'nǐ hǎoabcnǐ hǎo', 'no blank beside other characters'],
  [' 你好 你好\n世界 ', ' nǐ hǎo nǐ hǎo\nshì jiè ', 'blanks and lines stay as they are'],
  ['你👨‍👩‍👧好𠀀银行', 'nǐ👨‍👩‍👧hǎo𠀀yín háng', 'emoji and characters without a reading stay whole'],
])('%j is %j: %s', (text, expected) => expect(toPinyinText(text, 'tone')).toBe(expected));
