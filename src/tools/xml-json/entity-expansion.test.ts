import {expect, test} from 'vitest';
import {entitiesExpandTooFar} from './entity-expansion.ts';

/** Each entity stands for ten of the one before. */
const ladder = (steps: number, ampersand = '&') =>
  Array.from({length: steps}, (_, step) => `<!ENTITY e${step + 1} '${`${ampersand}e${step};`.repeat(10)}'>`).join('');

const using = (name: string, declarations: string) => `<!DOCTYPE a [<!ENTITY e0 "ha">${declarations}]><a>&${name};</a>`;

test.each([
  ['a short ladder', using('e3', ladder(3))],
  ['a plain parameter entity', using('x', `<!ENTITY % p "<!ENTITY x 'y'>"> %p;`)],
  ['a long document with many small entities', `${using('e0', '')}${'&e0;'.repeat(600_000)}`],
])('lets through %s', (_, xml) => expect(entitiesExpandTooFar(xml)).toBe(false));

test.each([
  ['a long ladder', using('e9', ladder(9))],
  ['references spelt with character references', using('e9', ladder(9, '&#x26;'))],
  ['one long entity used often', using('big', `<!ENTITY big "${'x'.repeat(10_000)}">`) + '&big;'.repeat(200)],
  ['a harmless second declaration', using('e9', `${ladder(9)}${ladder(9, '')}`)],
  ['declarations between comments that look like one', using('e9', `<!-- <!ENTITY x " -->${ladder(9)}<!-- " -->`)],
  ['declarations in disguise', using('e9', `<!ENTITY % p "${ladder(9).replaceAll('<', '&#60;')}"> %p;`)],
  ['a circle', using('x', '<!ENTITY x "&y;&y;"><!ENTITY y "&x;&x;">')],
])('stops %s', (_, xml) => expect(entitiesExpandTooFar(xml)).toBe(true));
