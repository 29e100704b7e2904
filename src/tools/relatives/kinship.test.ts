import {expect, test} from 'vitest';
import {kinshipStateOf, kinshipTermOf, nextKinshipState} from './kinship.ts';
import {kinshipRelations, type RelationKey} from './kinship-relations.ts';
import {kinshipTerms} from './kinship-terms.ts';

test.each<[RelationKey[], string]>([
  [['f', 'ob'], '伯伯'],
  [['m', 'ob', 'd'], '表姐/表妹'],
  [['f', 'f', 'w'], '奶奶'],
  [['ls', 'm'], '妈妈'],
  [['f', 's'], '哥哥 或 弟弟'],
  [['m', 'f', 'd'], '姨妈 或 姨妈'],
  [['h', 'os', 'h'], '姐夫'],
  [['h', 'ls', 'h'], '妹夫'],
  // Back at oneself, and on from there
  [['s', 'f'], '未知关系'],
  [['s', 'f', 'd'], '女儿'],
  // Nothing counts after a step that leads nowhere
  [['h', 's', 'f'], '丈夫'],
])('%j is %s', (chain, term) => expect(kinshipTermOf(kinshipStateOf(chain))).toBe(term));

test('every term can be reached, and everyone who can be reached has one', () => {
  const states = new Set(['']);
  for (const state of states) {
    for (const {key} of kinshipRelations) states.add(nextKinshipState(state, key) ?? state);
  }
  expect(Object.keys(kinshipTerms).filter((state) => !states.has(state))).toEqual([]);
  expect([...states].filter((state) => kinshipTermOf(state).includes('未知'))).toEqual(['']);
  expect(states.size).toBe(127);
});
