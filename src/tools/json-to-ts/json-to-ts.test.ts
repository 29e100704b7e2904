import {expect, test} from 'vitest';
import {jsonToTypeScript} from './json-to-ts.ts';

const onOneLine = (json: string, rootName = 'Root') => jsonToTypeScript(json, rootName).replace(/\s+/g, ' ');

test('the root comes first, then the interfaces of its keys from last to first', () => {
  const json = '{"id": 1e400, "user": {"roles": ["admin", 1]}, "orders": [{"paid": true}], "note": null, "meta": {}}';
  expect(jsonToTypeScript(json, 'Root')).toBe(`interface Root {
  id: number;
  user: User;
  orders: OrdersItem[];
  note: unknown;
  meta: Meta;
}

interface Meta {
}

interface OrdersItem {
  paid: boolean;
}

interface User {
  roles: string[];
}`);
});

test.each([
  ['"text"', 'type Root = string;'],
  ['null', 'type Root = unknown;'],
  ['[]', 'type RootList = unknown[];'],
  ['[0, 2]', 'type RootList = number[];'],
  ['[{"a": [[]]}]', 'interface Root { a: unknown[][]; } type RootList = Root[];'],
  ['[[1, "a"], [2, "b"]]', 'interface Root { "0": number; "1": string; } type RootList = Root[];'],
  ['[[1, 2], [3]]', 'type RootList = number[][];'],
  ['{"b": 1, "2": 2, "b": "x", "__proto__": 3}', 'interface Root { "2": number; b: string; __proto__: number; }'],
  [String.raw`{"a\"\n\\\u2028": 1}`, String.raw`interface Root { "a\"\n\\\u2028": number; }`],
])('%s', (json, expected) => expect(onOneLine(json)).toBe(expected));

test.each([
  ['first-name', 'FirstName'],
  ['2fa', '_2fa'],
  ['ßähm', 'SSähm'],
  ['𐐨x', '𐐨x'],
  ['😀', '_'],
  ['root', 'Root2'],
])('an object under %j is named %s', (key, name) =>
  expect(onOneLine(`{"${key}": {}}`)).toContain(`: ${name}; } interface ${name} {`),
);

test('objects of one name share an interface only if they are alike', () =>
  expect(onOneLine('{"data": {"a": 1}, "x": {"data": {"b": 1}}, "y": {"data": {"a": 2}}}')).toBe(
    'interface Root { data: Data; x: X; y: Y; } interface Y { data: Data; } interface X { data: Data2; } ' +
      'interface Data2 { b: number; } interface Data { a: number; }',
  ));

test.each([
  ['item', 'interface item { } type itemList = item[];'],
  ['2x', 'interface _2x { } type _2xList = _2x[];'],
  ['class', 'interface _class { } type classList = _class[];'],
])('the root name %s', (rootName, expected) => expect(onOneLine('[{}]', rootName)).toBe(expected));
