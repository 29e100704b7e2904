/*
 * Reads the source files as text, collects what they import and expects no import that breaks the
 * order of the floors.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path/posix';
import {expect, test} from 'vitest';

/** From top to bottom, as in the README. A file imports only from its own floor and those below. */
const floors = ['app', 'tools', 'pages', 'browser', 'forms', 'shell', 'files', 'ui', 'lib'];
/** Packages that a single folder may import. */
const doors = new Map([
  ['@capacitor/core', 'files/native/'],
  ['@cantoo/pdf-lib', 'files/pdf/'],
]);

const files = readdirSync(import.meta.dirname, {recursive: true, encoding: 'utf8'}).filter((path) =>
  /\.tsx?$/.test(path),
);
/**
 * Relative names are resolved against the importing file: '../lib/canvas.ts' in
 * 'files/use-image-output.ts' becomes 'lib/canvas.ts'. '#texts/files' becomes 'files', so texts
 * count for the floor they belong to.
 */
const imports = files.flatMap((from) =>
  Array.from(
    readFileSync(join(import.meta.dirname, from), 'utf8').matchAll(/(?:from|import\(?) ?'([^']+)'/g),
    ([, name = '']) => ({from, to: name.startsWith('.') ? join(from, '..', name) : name.replace('#texts/', '')}),
  ),
);

const floorOf = (path: string) => path.split('/')[0]!;
const toolOf = (path: string) => path.split('/')[1];

function isAllowed({from, to}: {from: string; to: string}) {
  const door = doors.get(to);
  if (door) return from.startsWith(door);
  // Pages lie below tools, so without this exception the last check would refuse them even an
  // `embed.ts`.
  if (floorOf(to) === 'tools' && ['tools', 'pages'].includes(floorOf(from)))
    return toolOf(from) === toolOf(to) || to.endsWith('/embed.ts');
  // Packages such as 'react' are on no floor and pass.
  return !floors.includes(floorOf(to)) || floors.indexOf(floorOf(from)) <= floors.indexOf(floorOf(to));
}

test('imports point down the floors, and into another tool only through its embed.ts', () => {
  // Were the pattern to match nothing, the list of offenders would be empty too and the test would
  // pass.
  expect(imports.length).toBeGreaterThan(1000);
  expect(imports.filter((each) => !isAllowed(each))).toEqual([]);
});
