import {expect, test} from 'vitest';
import {convertScript} from './converters.ts';

// Each direction's dictionaries are built at its first text. That may take seconds on a busy machine, and is no row's.
convertScript('', 's2t');
convertScript('', 't2s');

test.each([
  ['软件和鼠标', '軟體和滑鼠', 'the words change too'],
  ['头发发展', '頭髮發展', 'the word decides between two characters'],
  ['里面', '裡面', 'Taiwan’s form of a character'],
  [' a1😀\n\n\t汉，字 ', ' a1😀\n\n\t漢，字 ', 'all else stays in place'],
])('%j is %j and comes back: %s', (simplified, traditional) => {
  expect(convertScript(simplified, 's2t')).toBe(traditional);
  expect(convertScript(traditional, 't2s')).toBe(simplified);
});
