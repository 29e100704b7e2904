/** Tidies a list with one item per line. Only a line feed ends a line. */

export type LineOperation = 'dedup' | 'sort-asc' | 'sort-desc' | 'remove-empty' | 'trim' | 'reverse';

/** Without arguments on purpose: lines sort as the device's language has it, whatever language the app is shown in. */
const {compare} = new Intl.Collator();

/** The steps run in this order, whichever was switched on first. */
export function cleanLines(text: string, operations: ReadonlySet<LineOperation>) {
  let lines = text.split('\n');
  if (operations.has('trim')) lines = lines.map((line) => line.trim());
  if (operations.has('remove-empty')) lines = lines.filter((line) => line.trim());
  if (operations.has('dedup')) lines = [...new Set(lines)];
  if (operations.has('sort-asc')) lines.sort(compare);
  if (operations.has('sort-desc')) lines.sort((a, b) => compare(b, a));
  if (operations.has('reverse')) lines.reverse();
  return lines.join('\n');
}

export type TextCleanResult = {output: string; inputCount: number; outputCount: number};

const countLines = (text: string) => text.split('\n').length;

/** A blank text has no result. */
export function cleanText(text: string, operations: ReadonlySet<LineOperation>): TextCleanResult | undefined {
  if (!text.trim()) return undefined;
  const output = cleanLines(text, operations);
  return {output, inputCount: countLines(text), outputCount: countLines(output)};
}
