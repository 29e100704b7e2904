/*
 * Pins the exact cuts and refusals for saving a name, deriving a base, proposing a name and taking
 * typed text. What is proposed is split again and passed through the check for typed names, so
 * those two functions have to keep agreeing. Most expected lengths follow from two limits at once,
 * UTF-16 units and UTF-8 bytes.
 */
import {expect, test} from 'vitest';
import {
  downloadFileName,
  fileBaseName,
  proposedFileName,
  resolveOutputFileName,
  withoutExtension,
} from './file-names.ts';

// The extension is paid for before the base: 180 - 4 leaves 176 units, (255 - 4) / 3 leaves 83
// whole characters and (255 - 4) / 4 leaves 62. Beyond 16 characters after the dot, the ending
// counts as base.
test.each([
  ['', 'file'],
  ['...', 'file'],
  ['.png', 'png'],
  ['a/b:c.txt', 'a-b-c.txt'],
  ['  report .pdf ', 'report .pdf'],
  ['photo.tar.gz', 'photo.tar.gz'],
  [`name.${'x'.repeat(17)}`, `name.${'x'.repeat(17)}`],
  ['a.', 'a.'],
  [' .hidden', 'hidden'],
  ['. hidden', ' hidden'],
  ['a\tb\u0085', 'a-b-'],
  [`${'x'.repeat(300)}.pdf`, `${'x'.repeat(176)}.pdf`],
  [`${'中'.repeat(200)}.pdf`, `${'中'.repeat(83)}.pdf`],
  [`${'😀'.repeat(200)}.png`, `${'😀'.repeat(62)}.png`],
])('%j is saved as %j', (name, saved) => {
  expect(downloadFileName(name)).toBe(saved);
});

test('a smaller budget of bytes cuts between whole characters', () => {
  expect(downloadFileName(`${'中'.repeat(200)}.pdf`, 120)).toBe(`${'中'.repeat(38)}.pdf`);
  expect(downloadFileName(`${'😀'.repeat(200)}.png`, 120)).toBe(`${'😀'.repeat(29)}.png`);
});

// The suffix is counted but not appended: (240 - 12) / 3 = 76.
test.each([
  ['holiday photo.JPG', '', 'holiday photo'],
  ['archive.tar.gz', '', 'archive.tar'],
  ['.env', '', 'file'],
  ['a:b.png', '-cropped.jpg', 'a-b'],
  [`${'x'.repeat(100)}.png`, '', 'x'.repeat(80)],
  [`${'中'.repeat(100)}.png`, '-cropped.jpg', '中'.repeat(76)],
])('a result of %j before %j is called %j', (name, suffix, base) => {
  expect(fileBaseName(name, suffix)).toBe(base);
});

// The 175 letters with ". y" are cut at 176 units, just behind the dot, so trimming has to follow
// the cut as well.
test.each([
  ['Why is the sky blue?.png', 'Why is the sky blue-.png'],
  ['\u200eScreenshot\u202f14:03:22\u2069.png', 'Screenshot\u202f14-03-22.png'],
  [`${'中'.repeat(85)}.png`, `${'中'.repeat(78)}.png`],
  [`${'👩‍👩‍👧'.repeat(40)}.png`, /^[👩👧\u200d]+\.png$/u],
  [`${'x'.repeat(175)}. y.png`, `${'x'.repeat(175)}.png`],
  ['....png', 'file.png'],
  ['. \u200f.png', 'file.png'],
  ['photo..jpg', 'photo.jpg'],
  ['con.png', 'con.png'],
  ['notes', 'notes'],
])('a result called %j is offered as %j, which the field for it takes', (name, proposed) => {
  const offered = proposedFileName(name);
  expect(offered).toEqual(typeof proposed === 'string' ? proposed : expect.stringMatching(proposed));
  const base = withoutExtension(offered);
  expect(resolveOutputFileName(base, offered.slice(base.length))).toBe(offered);
});

test.each([
  ['  Holiday.JPEG ', '.jpg', 'Holiday.jpg'],
  ['Holiday.jpg .JPEG', '.jpg', 'Holiday.jpg'],
  ['scan.jpg', '.png', 'scan.jpg.png'],
  ['🌅', '.png', '🌅.png'],
  ['x'.repeat(176), '.png', `${'x'.repeat(176)}.png`],
  ['中'.repeat(83), '.png', `${'中'.repeat(83)}.png`],
])('the typed name %j with %s is taken', (typed, extension, name) => {
  expect(resolveOutputFileName(typed, extension)).toBe(name);
});

// The last two are one step past what is taken above: 177 + 4 = 181 units, 84 * 3 + 4 = 256 bytes.
test.each([
  ' ',
  '.png',
  'report.',
  'a/b',
  '.hidden',
  'a\u202egpj',
  'a\u200f',
  'a\ud83c',
  'x'.repeat(177),
  '中'.repeat(84),
])('the typed name %j is refused, not changed', (typed) =>
  expect(resolveOutputFileName(typed, '.png')).toBeUndefined(),
);
