import type {RecognizedWord} from './recognition.ts';

/** The table also has rows for pages, blocks, paragraphs and lines. */
const WORD_LEVEL = '5';

/** Reads the engine's tab-separated table. Its confidence is passed over: a doubtful phone number is still one. */
export function readWordTable(table: string): RecognizedWord[] {
  return table.split('\n').flatMap((row) => {
    const fields = row.split('\t');
    const text = fields.slice(11).join(' ');
    if (fields[0] !== WORD_LEVEL || !text.trim()) return [];
    const [left = 0, top = 0, width = 0, height = 0] = fields.slice(6, 10).map(Number);
    return {line: fields.slice(1, 5).join('-'), text, left, top, right: left + width, bottom: top + height};
  });
}
