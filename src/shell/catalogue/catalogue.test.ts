import {expect, test} from 'vitest';
import {locales} from '../../lib/locales.ts';
import {tools} from './catalogue.ts';
import type {Texts} from './texts/en.ts';

const files = import.meta.glob<Texts>('./texts/*.ts', {eager: true, import: 'default'});

test('all languages know the same 49 tools', () => {
  expect(Object.keys(files)).toHaveLength(locales.length);
  const slugs = tools.map(({slug}) => slug).sort();
  expect(slugs).toHaveLength(49);
  for (const texts of Object.values(files)) expect(Object.keys(texts.tools).sort()).toEqual(slugs);
});

test('the tools stand in catalogue order, which Chinese has for itself', () => {
  const order = (locale: string) => Object.keys(files[`./texts/${locale}.ts`]!.tools);
  expect([order('en').indexOf('password-gen'), order('en').indexOf('cron-gen')]).toEqual([1, 14]);
  expect([order('zh').indexOf('password-gen'), order('zh').indexOf('cron-gen')]).toEqual([7, 1]);
  for (const {slug} of locales) if (slug !== 'zh') expect(order(slug)).toEqual(order('en'));
});

test('the Chinese tools are found by their Chinese names in every language', () => {
  const names = {'cn-convert': '繁简转换', 'rmb-convert': '人民币大写', pinyin: '汉字转拼音', relatives: '亲戚称呼'};
  for (const {tools} of Object.values(files)) {
    for (const [slug, name] of Object.entries(names) as [keyof typeof names, string][]) {
      expect([tools[slug].name, ...(tools[slug].keywords ?? [])].join(' ')).toContain(name);
    }
  }
});
