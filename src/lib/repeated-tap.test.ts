/*
 * Replays two lifts and a click per case and checks whether the click counts as a repeat. The last
 * lift lives in module state, so every case sends both lifts itself; the second overwrites what an
 * earlier case left.
 */
import {expect, test} from 'vitest';
import {isRepeatedTap, noteLift} from './repeated-tap.ts';

/**
 * 200 ms is under the limit of 350, 8 px under 24 and the click's 5 ms under 1000, so this is a
 * repeat; each row overrides only what it tests.
 */
const secondTap = {pointerType: 'touch', after: 200, aside: 8, detail: 1, clickAfter: 5};

test.each([
  ['a quick second tap that the platform counts as a first', {}, true],
  ['a tap after a pause', {after: 500}, false],
  ['a quick tap on the neighbouring button', {aside: 44}, false],
  ['a key pressed right after a double tap', {detail: 0}, false],
  ['a screen reader’s click, some time after a double tap', {clickAfter: 3000}, false],
  ['a mouse click that the platform counts as a first', {pointerType: 'mouse'}, false],
  ['a mouse’s slow double click', {pointerType: 'mouse', after: 480, detail: 2}, true],
])('%s', (_, difference, isRepeat) => {
  const {pointerType, after, aside, detail, clickAfter} = {...secondTap, ...difference};
  noteLift({pointerType, timeStamp: 0, clientX: 100, clientY: 100});
  noteLift({pointerType, timeStamp: after, clientX: 100 + aside, clientY: 100});
  expect(isRepeatedTap({detail, timeStamp: after + clickAfter})).toBe(isRepeat);
});
