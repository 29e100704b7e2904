import {expect, test} from 'vitest';
import {type EditorEvent, type EditorState, nextState} from './editor-state.ts';
import type {IdCardSide} from './side/side.ts';

const [front, back, other] = ['front', 'back', 'other'] as unknown as [IdCardSide, IdCardSide, IdCardSide];
const output = {blob: new Blob(), filename: 'id-card-a4.pdf'};
/** A PDF is ready, and a later photo couldn't be read. */
const before: EditorState = {
  sides: [front, back],
  activeSide: 1,
  presented: back,
  mark: '',
  output,
  working: false,
  error: {text: 'readError'},
};

test.each<[string, EditorEvent[], Partial<EditorState>]>([
  [
    'a new photo',
    [{kind: 'loading'}, {kind: 'loaded', slot: 0, side: other}],
    {sides: [other, back], activeSide: 0, presented: other, output: undefined, error: undefined},
  ],
  ['an unreadable photo', [{kind: 'loading'}, {kind: 'failed', text: 'readError'}], {}],
  ['a moved corner', [{kind: 'adjusted', side: other}], {sides: [front, other], output: undefined, error: undefined}],
  [
    'a corner moved during the export',
    [{kind: 'exporting'}, {kind: 'adjusted', side: other}],
    {working: true, error: undefined},
  ],
  ['a swap', [{kind: 'swapped'}], {sides: [back, front], activeSide: 0, output: undefined}],
  ['a blank watermark', [{kind: 'marked', mark: ' '}], {mark: ' ', output: undefined}],
  ['a look at the other side', [{kind: 'activated', slot: 0}], {activeSide: 0, presented: front}],
])('what %s changes', (_, events, changes) => {
  expect(events.reduce(nextState, before)).toEqual({...before, ...changes});
});
