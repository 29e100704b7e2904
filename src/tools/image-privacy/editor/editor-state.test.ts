import {expect, test} from 'vitest';
import {sourcesOf} from '../picture/test-sources.ts';
import {
  addArea,
  applySuggestions,
  canExport,
  canReset,
  closeDetection,
  type Edit,
  moveSource,
  openEditor,
  openReview,
  openTab,
  patch,
  removeSource,
  resetEdits,
  startDetection,
  tapCorner,
  toggleSuggestion,
  trimSource,
  undoRedaction,
  writeWatermark,
} from './editor-state.ts';

const after = (...edits: Edit[]) =>
  edits.reduce((state, edit) => edit(state), openEditor(sourcesOf([100, 100], [100, 100])));
const rows = (top: number, bottom: number) => addArea({x: 10, y: top}, {x: 20, y: bottom});
const review = (...tops: number[]) =>
  openReview(tops.map((top) => ({kind: 'email', left: 0, right: 9, top, bottom: top + 5})));
const topsAfter = (...edits: Edit[]) => after(...edits).redactionGroups.map((group) => group.map(({top}) => top));

test.each<[string, Edit, {keepsFile: boolean; keepsReview: boolean}]>([
  ['moving', moveSource(0, 1), {keepsFile: false, keepsReview: false}],
  ['trimming', trimSource(0, 'top', '1'), {keepsFile: false, keepsReview: false}],
  ['removing', removeSource(0), {keepsFile: false, keepsReview: false}],
  ['resetting', resetEdits, {keepsFile: false, keepsReview: false}],
  ['scanning', startDetection, {keepsFile: false, keepsReview: false}],
  ['applying', applySuggestions, {keepsFile: false, keepsReview: false}],
  ['a first corner', tapCorner({x: 1, y: 1}), {keepsFile: false, keepsReview: true}],
  ['a box', rows(1, 9), {keepsFile: false, keepsReview: true}],
  ['undoing', undoRedaction, {keepsFile: false, keepsReview: true}],
  ['a watermark', writeWatermark('x'), {keepsFile: false, keepsReview: true}],
  ['another tab', openTab('watermark'), {keepsFile: true, keepsReview: false}],
  ['the open tab', openTab('arrange'), {keepsFile: true, keepsReview: true}],
  ['an empty area', rows(5, 5), {keepsFile: true, keepsReview: true}],
])('%s', (_, edit, expected) => {
  const {output, candidates} = after(patch({exportState: 'ready', output: {} as File}), review(1), edit);
  expect({keepsFile: !!output, keepsReview: !!candidates}).toEqual(expected);
});

test.each([
  ['', 0],
  ['-4', 0],
  ['2.5', 3],
  ['500', 59],
])('over a bottom trim of 40, a top trim of %j becomes %i', (typed, top) => {
  expect(after(trimSource(0, 'bottom', '40'), trimSource(0, 'top', typed)).sources[0]).toMatchObject({top, bottom: 40});
});

test('an image takes its boxes with it when it is removed, and an action is undone as a whole', () => {
  const boxes = [rows(10, 20), rows(90, 110), moveSource(0, 1)];
  expect(topsAfter(...boxes, removeSource(1))).toEqual([[0]]);
  expect(topsAfter(...boxes, undoRedaction)).toEqual([[10]]);
});

test('a corner waits, and holds the export up, until a tap makes an area with it', () => {
  const taps = [tapCorner({x: 5, y: 5}), tapCorner({x: 5, y: 50})];
  expect(canExport(after(...taps))).toBe(false);
  expect(topsAfter(...taps, tapCorner({x: 9, y: 50}))).toEqual([[5]]);
});

test('a review collects drawn areas, and only what is ticked is applied, a group each', () => {
  const reviewing = [startDetection, rows(70, 80), review(1, 11, 21), rows(31, 40), toggleSuggestion(1)];
  expect(canExport(after(...reviewing))).toBe(false);
  expect(topsAfter(...reviewing, applySuggestions)).toEqual([[1], [21], [31]]);
  expect(topsAfter(...reviewing, closeDetection)).toEqual([]);
});

test('a reset leaves nothing to reset, and the tab open', () => {
  const edits = [moveSource(0, 1), rows(1, 9), openTab('watermark'), writeWatermark(' '), patch({zoom: 2})];
  expect(edits.map((edit) => canReset(after(edit)))).toEqual([true, true, false, true, false]);
  expect(after(...edits, resetEdits)).toEqual(after(openTab('watermark')));
});
