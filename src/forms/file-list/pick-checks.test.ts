/*
 * Checks the limits of `findRefusal` at their edges, and the order of its checks with picks that
 * fail two at once.
 */
import {expect, test} from 'vitest';
import {MAX_TOTAL_SIZE} from '../../files/file-sizes.ts';
import {findRefusal} from './pick-checks.ts';

/**
 * As the size limit of one file, half the total lets two of the largest files fill the total
 * exactly.
 */
const HALF = MAX_TOTAL_SIZE / 2;
/**
 * Plain objects stand in for files, since the checks need only `size` and `type`.
 */
const files = (count: number, size = 1, type = 'good') => Array<File>(count).fill({size, type} as File);

test.each([
  ['the largest file, up to the largest total', files(1, HALF), files(1, HALF), undefined],
  ['the twentieth file', files(18), files(2), undefined],
  ['a wrong type among good files, before its size', [], [...files(1), ...files(1, HALF + 1, 'bad')], 'type'],
  ['one byte too many in a file, before the count', files(20), files(1, HALF + 1), 'size'],
  ['a file too many, before the total', files(18), files(3, HALF), 'count'],
  ['one byte too many in all', files(2, HALF), files(1), 'totalSize'],
])('%s', (_, listed, picked, refusal) => {
  expect(findRefusal(listed, picked, {isAccepted: ({type}) => type === 'good', maxSize: HALF})).toBe(refusal);
});
