import {expect, test} from 'vitest';
import {toRmbCapital} from './rmb-capital.ts';

test.each([
  // Jiao and fen
  ['1234.56', '壹仟贰佰叁拾肆元伍角陆分'],
  ['1.50', '壹元伍角'],
  ['10.05', '壹拾元零伍分'],
  ['0.05', '伍分'],
  // Rounding
  ['0.0049', '零元整'],
  ['1.005', '壹元零壹分'],
  ['9999.995', '壹万元整'],
  ['9999999999999999.994', '玖仟玖佰玖拾玖万亿玖仟玖佰玖拾玖亿玖仟玖佰玖拾玖万玖仟玖佰玖拾玖元玖角玖分'],
  // Zeros
  ['1010', '壹仟零壹拾元整'],
  ['100100', '壹拾万零壹佰元整'],
  ['10001000', '壹仟万壹仟元整'],
  ['20000000.2', '贰仟万元贰角'],
  ['100001000', '壹亿零壹仟元整'],
  ['1000000000001', '壹万亿零壹元整'],
  // Ways to write a number
  ['.7', '柒角'],
  ['8.', '捌元整'],
  ['\u3000 00000000000000001\n', '壹元整'],
])('%j is %s', (text, amount) => expect(toRmbCapital(text)).toEqual({amount}));

test.each(['', '.', '-1', '1,234', '1 2', '1e5', '0x1', '1.2.3', '１２'])('%j is no amount', (text) =>
  expect(toRmbCapital(text)).toEqual({error: 'invalid'}),
);

test.each(['12345678901234567', '9999999999999999.995'])('%s is too large', (text) =>
  expect(toRmbCapital(text)).toEqual({error: 'tooLarge'}),
);
