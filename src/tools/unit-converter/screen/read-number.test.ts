/*
 * Checks how pasted text becomes one number, given the signs of page and browser. The signs are
 * passed in as plain objects, so no document or browser language is needed. `undefined` means that
 * the text is refused.
 */
import {expect, test} from 'vitest';
import {readNumber} from './read-number.ts';

const english = {decimal: '.', group: ',', browser: '.', doubtful: ''};
const german = {decimal: ',', group: '.', browser: ',', doubtful: ''};
const french = {decimal: ',', group: '\u202f', browser: ',', doubtful: ''};
const germanPage = {...german, browser: '.', doubtful: '.'};
/**
 * With both signs doubtful even a bare 1,234 is refused, which `germanPage` would read as 1.234.
 */
const mexicanBrowser = {...germanPage, doubtful: '.,'};
const germanBrowser = {...english, browser: ',', doubtful: ','};

// In the English "1.234,5" the last sign is the decimal one and "1.234" is a group, giving 1234.5.
// In "1,234,5" the comma repeats, so it can only group, and the last group is too short.
test.each([
  [english, '$191,061.62', '191061.62'],
  [english, '1,234', '1234'],
  [english, '1.234', '1.234'],
  [english, '1.234,5', '1234.5'],
  [english, '12,5', '12.5'],
  [english, '1,00,000', '100000'],
  [english, '−5 °C\n', '-5'],
  [english, '1.5e+12 m', '1.5e+12'],
  [english, '１２３', '123'],
  [german, '$191.061,62', '191061.62'],
  [german, '1.234.500', '1234500'],
  [german, '1.234', '1234'],
  [german, '1,234', '1.234'],
  [german, '0.125', '0.125'],
  [german, '1\u202f234,5 m²', '1234.5'],
  [german, '1’234.5', '1234.5'],
  [french, '1.234', '1.234'],
  [french, '1\u202f234', '1234'],
  // The page writes 1234 so, and the browser's fields 1.234.
  [germanPage, '$1.234', '1234'],
  [germanPage, '1.234', undefined],
  [germanBrowser, '1,234', undefined],
  [mexicanBrowser, '1,234', undefined],
  // No one number
  [english, '5 ft 11 in', undefined],
  [english, '2026-01-15', undefined],
  [english, '1,234,5', undefined],
  [english, '1,234.567,8', undefined],
  [english, 'kWh', undefined],
])('with the signs %j, %j is %j', (signs, text, number) => expect(readNumber(text, signs)).toBe(number));
