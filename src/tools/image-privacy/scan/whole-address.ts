/**
 * In small print the recogniser splits an address at a dot or an underscore that it has overlooked, and what stands
 * before it goes unrecognised as part of one. The picture itself tells how far the address goes: to a real space.
 */
import type {RecognizedWord} from '../../../lib/ocr/recognition.ts';
import type {Pixels} from '../../../lib/qr/reader.ts';

/** As a share of the writing's height, and in pixels for the smallest. Letters stand closer than this. */
const SPACE = {share: 0.25, least: 3};
/** As a share of the writing's contrast. What is fainter belongs to the ground. */
const INK = 0.25;

export const isPartOfAddress = ({text}: RecognizedWord) => /[@＠]/.test(text);

/** Widens the word's box to the next space on either side. `rows` are the picture's at its height. */
export function widenToSpaces(word: RecognizedWord, rows: Pixels): RecognizedWord {
  const [left, right] = [Math.floor(word.left), Math.ceil(word.right)];
  const contrasts = Array.from({length: rows.width}, (_, column) => contrastOf(rows, column));
  const ink = INK * Math.max(...contrasts.slice(left, right));
  const space = Math.max(SPACE.least, Math.floor(SPACE.share * (word.bottom - word.top)));
  const lastInk = (start: number, step: 1 | -1) => {
    let last = start;
    for (let column = start; column in contrasts; column += step) {
      if (contrasts[column]! > ink) last = column;
      else if (Math.abs(column - last) === space) return last;
    }
    // The writing may begin at the picture's edge. But where no space comes for long, this is a photo without a ground.
    return Math.abs(last - start) <= right - left ? last : start;
  };
  return {...word, left: lastInk(left, -1), right: lastInk(right - 1, 1) + 1};
}

/** Between the darkest and the lightest pixel of a column. */
function contrastOf({data, width, height}: Pixels, column: number) {
  let [darkest, lightest] = [Infinity, 0];
  for (let at = 4 * column; at < 4 * width * height; at += 4 * width) {
    const light = data[at]! + data[at + 1]! + data[at + 2]!;
    darkest = Math.min(darkest, light);
    lightest = Math.max(lightest, light);
  }
  return lightest - darkest;
}
