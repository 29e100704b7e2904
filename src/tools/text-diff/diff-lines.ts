/** The fewest removed and added lines that turn one text into another, found by their longest common subsequence. */

export type DiffLine = {type: 'same' | 'add' | 'remove'; text: string};

/** Bounds the table, which has an entry for every pair of lines. */
const MAX_LINES = 1000;

/** Only a line feed ends a line, and nothing is trimmed. Throws TOO_MANY_LINES. */
export function diffLines(original: string, changed: string) {
  const before = original.split('\n');
  const after = changed.split('\n');
  if (Math.max(before.length, after.length) > MAX_LINES) throw new RangeError('TOO_MANY_LINES');

  const common = commonLengths(before, after);
  const lines: DiffLine[] = [];
  let i = 0;
  let j = 0;
  while (i < before.length && j < after.length) {
    if (before[i] === after[j]) {
      lines.push({type: 'same', text: before[i++]!});
      j++;
    } else if (common[i + 1]![j]! >= common[i]![j + 1]!) {
      lines.push({type: 'remove', text: before[i++]!}); // wins a tie, so that the old line stands above the new
    } else {
      lines.push({type: 'add', text: after[j++]!});
    }
  }
  for (const text of before.slice(i)) lines.push({type: 'remove', text});
  for (const text of after.slice(j)) lines.push({type: 'add', text});
  return lines;
}

/** Entry [i][j] tells how many lines `before` from line i on and `after` from line j on have in common. */
function commonLengths(before: string[], after: string[]) {
  // Equal lines get equal numbers, which are far quicker to compare a million times.
  const numbers = new Map(before.map((line, index) => [line, index]));
  const afterNumbers = after.map((line) => numbers.get(line) ?? -1);
  const table = Array.from({length: before.length + 1}, () => new Uint16Array(after.length + 1));
  for (let i = before.length - 1; i >= 0; i--) {
    const number = numbers.get(before[i]!);
    const row = table[i]!;
    const below = table[i + 1]!;
    for (let j = after.length - 1; j >= 0; j--) {
      row[j] = number === afterNumbers[j] ? below[j + 1]! + 1 : Math.max(below[j]!, row[j + 1]!);
    }
  }
  return table;
}
