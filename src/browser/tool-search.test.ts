/*
 * Checks which tools a query lists and which place within a tool it opens. The first tests run the
 * search over the real catalogue with a few hand-made targets, so that each rule of matching and
 * scoring can be followed by itself. The last one chooses a language, imports the modules after
 * that, and goes from what people type to the slugs listed, with the search words of every tool.
 */
import {expect, test} from 'vitest';
import {inLanguage} from '../lib/in-language.ts';
import {tools} from '../shell/catalogue/catalogue.ts';
import {findToolSearchTarget, matchesToolSearch, type ToolSearchExtra, type ToolSearchTarget} from './tool-search.ts';

/**
 * Keeps the order of the catalogue, which `toEqual` then checks too. A tool without an entry in
 * `extras` is searched by its own words alone.
 */
const find = (query: string, extras: Record<string, ToolSearchExtra> = {}) =>
  tools.filter((tool) => matchesToolSearch(tool, query, extras[tool.slug])).map(({slug}) => slug);

// Full-width letters are folded by NFKC and then lowercased, so the first two rows ask the same.
// The underscore becomes a space: "pdf_merger" is read as the two words "pdf merger".
test.each([
  ['SGVsbG8', ['base64']],
  ['ＳＧＶｓｂＧ８', ['base64']],
  ['舅舅', ['relatives']],
  ['totp', ['2fa-authenticator']],
  ['pdf_merger', ['pdf-merge']],
  ['vok', ['vok-qr']],
  ['no such tool', []],
])('%j finds %j', (query, slugs) => expect(find(query)).toEqual(slugs));

// Hyphens, slashes and underscores turn into spaces, so no word is left of any of these. Such a
// query lists everything but must not open a place.
test.each(['', '  ', '-', '/ _'])('%j is no query: all tools', (query) => {
  expect(find(query)).toHaveLength(tools.length);
  expect(findToolSearchTarget(query, converter([power]))).toBeUndefined();
});

/**
 * The order is kind, id, label, text, item, toId. Only the fourth is searched, so a label has to
 * be repeated in it to be found.
 */
const power: ToolSearchTarget = ['u', 'kilovolt-ampere', 'kVA to kW', 'kVA to kW apparent power', 'power', 'kilowatt'];
const water: ToolSearchTarget = ['c', 'water-cost', 'Water cost', 'Water cost bill m³'];
const converter = (targets: ToolSearchTarget[]) => ({path: '/tools/unit-converter', targets});

test('a tool is found by one of its places, not by two together', () => {
  const extras = {'unit-converter': converter([power, water])};
  // Both words stand in the text of `power`, and their order doesn't matter. In the next query
  // "apparent" is known to `power` alone and "bill" to `water` alone, and each target must answer
  // by itself.
  expect(find('apparent kva', extras)).toEqual(['unit-converter']);
  expect(find('apparent bill', extras)).toEqual([]);
  expect(find('gallons', {'unit-converter': 'gallons'})).toEqual(['unit-converter']);
});

test('the best place is opened directly', () => {
  const conversion = {
    href: '/tools/unit-converter#mode=unit&item=power&from=kilovolt-ampere&to=kilowatt',
    label: 'kVA to kW',
  };
  // `water` comes first but doesn't hold "kva", so its place in the list gains it nothing.
  expect(findToolSearchTarget('kva', converter([water, power]))).toEqual(conversion);
  expect(findToolSearchTarget('water cost', converter([power, water]))).toEqual({
    href: '/tools/unit-converter#mode=calculator&item=water-cost',
    label: 'Water cost',
  });
  // A kind other than "u" and "c" opens the unit mode with its id as the item, without `from` and
  // `to`.
  const category: ToolSearchTarget = ['category', 'power', 'Power', 'Power'];
  expect(findToolSearchTarget('power', converter([category]))?.href).toBe('/tools/unit-converter#mode=unit&item=power');
});

// The scores behind the four rows: "MW" as typed gives 200 + 50 against 160 + 50 for "mw". Two
// equal texts give 200 each, and only a higher score replaces the first. Scattered words in a
// conversion give 40 + 50, which beats 60 for a phrase in a text but loses to 100 for a phrase in
// a label.
test.each<[string, string, ToolSearchTarget[], string]>([
  [
    'the case as typed decides',
    'MW',
    [
      ['u', 'a', 'low', 'mw', '', ''],
      ['u', 'b', 'high', 'MW', '', ''],
    ],
    'high',
  ],
  [
    'of equals the first wins',
    'x',
    [
      ['c', 'a', 'first', 'x'],
      ['c', 'b', 'second', 'x'],
    ],
    'first',
  ],
  [
    'scattered words in a conversion beat a phrase in a text',
    'a b',
    [
      ['c', '1', 'c', 'z a b'],
      ['u', '2', 'u', 'b a', '', ''],
    ],
    'u',
  ],
  [
    'a phrase in a label beats scattered words in a conversion',
    'a b',
    [
      ['u', '2', 'u', 'b a', '', ''],
      ['c', '1', 'z a b', 'z a b'],
    ],
    'z a b',
  ],
])('%s', (_, query, targets, label) => expect(findToolSearchTarget(query, converter(targets))?.label).toBe(label));

// Slugs are separated by spaces, and an empty string means that nothing may be found.
test.each<[locale: string, findings: Record<string, string>]>([
  [
    'en',
    {
      'make photo smaller': 'image-compress image-resize',
      'how to compress my photos': 'image-compress',
      'photo under 100kb': 'image-compress',
      blur: 'image-privacy',
      'send file': 'optical-transfer',
      'two factor': '2fa-authenticator',
      sha256: 'hash-gen',
      'random passwords': 'password-gen',
      'how many words': 'word-counter',
      'merge pdf?': 'pdf-merge',
      'crop a vacation photo': 'image-crop',
      vat: '',
      'currency converter': '',
    },
  ],
  ['de', {führerschein: 'id-card-a4', fuhrerschein: 'id-card-a4', kennwort: 'password-gen burn-after-reading'}],
  [
    'ja',
    {
      モザイク: 'image-privacy',
      二段階認証: '2fa-authenticator',
      写真を小さく: 'image-compress image-resize',
      天気予報: '',
    },
  ],
  [
    'zh',
    {
      合并pdf: 'pdf-merge',
      照片压缩: 'image-compress',
      json格式化: 'json-formatter',
      给照片打马赛克: 'image-privacy',
      天气: '',
    },
  ],
  ['zh-hant', {合併pdf: 'pdf-merge', 兩步驟驗證: '2fa-authenticator'}],
  ['ko', {'사진을 작게': 'image-compress image-resize', 모자이크: 'image-privacy', 이중인증: '2fa-authenticator'}],
  ['fr', {'permis de conduire': 'id-card-a4', 'flouter un visage': 'image-privacy'}],
  ['es', {'juntar pdfs': 'pdf-merge', 'difuminar cara': 'image-privacy'}],
  ['it', {patente: 'id-card-a4', 'rimpicciolire una foto': 'image-compress image-resize'}],
  [
    'pt',
    {'carta de condução': 'id-card-a4', 'palavra-passe segura': '2fa-authenticator burn-after-reading password-gen'},
  ],
])('%s: tools are found by what people want to do', async (locale, findings) => {
  // Must come before the imports below. Static ones are evaluated before any test body runs, hence
  // the dynamic ones, whose `tools` hides the one imported above.
  inLanguage(locale, ['browser', 'browser/search-words', 'shell/catalogue']);
  const {searchWordsOf} = await import('./search-words/search-words.ts');
  const {findTools} = await import('./tool-search.ts');
  const {tools} = await import('../shell/catalogue/catalogue.ts');
  // With `extras` given, `findTools` may also fall back to the nearest tools when none knows the
  // whole query.
  const extras = Object.fromEntries(tools.map(({slug}) => [slug, searchWordsOf(slug)]));
  const found = (query: string) => findTools(tools, query, extras).map(({slug}) => slug);
  for (const [query, slugs] of Object.entries(findings)) {
    // Both sides are sorted, so the order of the tools isn't checked here. `filter(Boolean)` makes
    // an empty list of the empty string, and the second argument of `expect` names the query that
    // failed.
    expect(found(query).toSorted(), query).toEqual(slugs.split(' ').filter(Boolean).toSorted());
  }
});
