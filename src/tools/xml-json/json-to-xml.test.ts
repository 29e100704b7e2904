import {expect, test} from 'vitest';
import {jsonToXml} from './json-to-xml.ts';

test.each([
  ['[1, null]', '<root>\n  <item>1</item>\n  <item />\n</root>'],
  ['[]', '<root />'],
  ['true', '<root>true</root>'],
  ['{"a": ""}', '<a></a>'],
  ['{"a": {"b": []}}', '<a />'],
  ['{"a": [1, [2]]}', '<root>\n  <a>1</a>\n  <a>2</a>\n</root>'],
  ['{"a": {"b": 1, "@_id": null}, "é": "😀"}', '<root>\n  <a id="null">\n    <b>1</b>\n  </a>\n  <é>😀</é>\n</root>'],
  ['{"@_v": 1}', '<root v="1" />'],
  ['{"#text": ["x", null, {"a": "<"}]}', '<root>x,,{"a":"&lt;"}</root>'],
  ['{"a": {"b": {"c": "x"}, "#text": "t"}}', '<a>t<b>\n  <c>x</c>\n</b></a>'],
  ['{"#text": [1.50, 1E21, -0, 12345678901234567890, 1e999]}', '<root>1.5,1e+21,0,12345678901234567890,1e999</root>'],
  ['{"__proto__": {"constructor": 1}}', '<__proto__>\n  <constructor>1</constructor>\n</__proto__>'],
  [
    String.raw`{"@_v": "&<>\r\"'\t\n", "#text": "&<>\r\"'\t\n"}`,
    `<root v="&amp;&lt;&gt;&#13;&quot;&apos;&#9;&#10;">&amp;&lt;&gt;&#13;"'\t\n</root>`,
  ],
])('%s', (json, xml) => expect(jsonToXml(json)).toBe(`<?xml version="1.0" encoding="UTF-8"?>\n${xml}`));

test.each([
  ['{"1a": 1}', 'Invalid XML name'],
  ['{"a b": []}', 'Invalid XML name'],
  ['{"1": 1, "@_": 1}', 'Invalid XML attribute name'],
  [String.raw`"\u0001"`, 'Invalid XML character'],
  [String.raw`{"@_a": "\ud800"}`, 'Invalid XML character'],
  [String.raw`{"#text": "\ufffe"}`, 'Invalid XML character'],
])('%s fails with %s', (json, message) => expect(() => jsonToXml(json)).toThrow(message));

test('a long name over a long list can not fill the memory', () =>
  expect(() => jsonToXml(JSON.stringify({['n'.repeat(1000)]: Array(20_000).fill(0)}))).toThrow('TEXT_TOO_LONG'));
