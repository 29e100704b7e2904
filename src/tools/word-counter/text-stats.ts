/**
 * Figures about a text, by the same plain rules for every script: a word is whatever stands between white space, so
 * a run of Chinese or Japanese is one word, and only ".", "!" and "?" end a sentence. Lengths are in UTF-16 code units.
 */

const WORDS_PER_MINUTE = 200;

export type TextStats = {
  chars: number;
  charsNoSpace: number;
  words: number;
  sentences: number;
  /** Lines that aren't blank. */
  paragraphs: number;
  lines: number;
  readingMinutes: number;
};

export function countTextStats(text: string): TextStats {
  const count = (pattern: RegExp) => text.match(pattern)?.length ?? 0;
  const words = count(/\S+/g);
  const lines = text.split('\n');
  return {
    chars: text.length,
    charsNoSpace: text.replace(/\s+/g, '').length,
    words,
    sentences: words === 0 ? 0 : Math.max(1, count(/[.!?]+/g)),
    paragraphs: lines.filter((line) => line.trim()).length,
    lines: lines.length,
    readingMinutes: Math.max(1, Math.ceil(words / WORDS_PER_MINUTE)),
  };
}
