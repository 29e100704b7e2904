/**
 * Finds the words of a query as people type it: with other endings, without accents, among words that say nothing, and in
 * Chinese, Japanese and Korean with several words in one. All texts and queries are in lower case here.
 */

/** Scripts that are written without blanks, or, as Korean, with particles on the words. */
const unspaced = '\\p{scx=Han}\\p{scx=Hira}\\p{scx=Kana}\\p{scx=Hang}';
const unspacedText = new RegExp(`^[${unspaced}]+$`, 'u');
const runs = new RegExp(`[${unspaced}]+|[^${unspaced}]+`, 'gu');

/** "5", "15%" or "800px" says nothing about a tool, nor does a percent sign alone. */
const amount = /^([\d.,]+(px|[km]b)?|[\d.,]*%)$/;

/** Those that end a word, as in "merge pdf?", and the one before a file type. */
const marks = /(?<=\S)[.,:;!?。、]+(?=\s|$)|(?<=^|\s)\.(?=\S)/g;

const wordsOf = (text: string) => text.replace(marks, '').split(/\s+/).filter(Boolean);

/** Words that say nothing about a tool, such as "how" and "to". */
type EmptyWords = {
  spaced: ReadonlySet<string>;
  /** Those that stand within others, the longest first, so that none is broken by its part. */
  unspaced: readonly string[];
};

/** Keeps every answer. For a function that is asked the same few hundred texts over and over. */
export function remember<Answer>(answer: (text: string) => Answer) {
  const answers = new Map<string, Answer>();
  return (text: string) => {
    const known = answers.get(text) ?? answer(text);
    answers.set(text, known);
    return known;
  };
}

const readEmptyWords = remember((list): EmptyWords => {
  const words = wordsOf(list);
  const unspaced = words.filter((word) => unspacedText.test(word)).sort((a, b) => b.length - a.length);
  return {spaced: new Set(words), unspaced};
});

/** The words that tell something: neither empty nor an amount. "Altersrechner" tells of "Alters", where "rechner" is empty. */
function tellingWords(words: readonly string[], {spaced}: EmptyWords) {
  const endings = [...spaced].filter((word) => word.length > 5);
  const withoutEnding = (word: string) => {
    const ending = endings.find((end) => word.endsWith(end) && word.length > end.length + 3);
    return ending ? word.slice(0, -ending.length) : word;
  };
  return words.filter((word) => !spaced.has(word) && !amount.test(word)).map(withoutEnding);
}

/** What is left of a query without the empty words and without amounts. */
export function tellingPart(query: string, emptyWords: string) {
  const empty = readEmptyWords(emptyWords);
  const parted = empty.unspaced.reduce((text, word) => text.replaceAll(word, ' '), query);
  const words = wordsOf(parted).flatMap((word) => word.match(runs)!);
  return tellingWords(words, empty).join(' ');
}

/**
 * The words of a query that tell something, or if there are none, as in "only the first page", all of them. Where no
 * blanks part them, every two characters that stand together count as a word.
 */
export function tellingPieces(query: string, emptyWords: string) {
  const pieces = wordsOf(tellingPart(query, emptyWords) || query).flatMap((word) =>
    unspacedText.test(word) && word.length > 2 ? [...word].slice(1).map((last, index) => word[index] + last) : word,
  );
  return [...new Set(pieces)];
}

const withoutAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC');

const withoutAccentsOnce = remember(withoutAccents);

type Knows = (text: string) => boolean;

/**
 * Short words lie in others by chance, as "vat" in "private", "age" in "image" and "rate" in "generate": they must begin
 * one. The shortest begin many, so that "f to c" asks for "f" itself. A single letter alone is only the start of a query.
 */
export function holds(word: string, isFinished = false): Knows {
  const isWhole = isFinished && word.length < 3;
  if (!/^\p{scx=Latn}{1,5}$/u.test(word) || (word.length === 1 && !isWhole)) return (text) => text.includes(word);
  const pattern = new RegExp(`(?<!\\p{scx=Latn})${word}${isWhole ? '(?!\\p{scx=Latn})' : ''}`, 'u');
  return (text) => pattern.test(text);
}

/**
 * "照片压缩" is known where "压缩照片" is: most characters belong to a known pair or to an empty word, and the others are at
 * least in the text.
 */
function isMadeOf(run: string, emptyWords: EmptyWords): Knows {
  const isEmpty = new Array<boolean>(run.length).fill(false);
  for (const word of emptyWords.unspaced) {
    for (let start = run.indexOf(word); start >= 0; start = run.indexOf(word, start + 1)) {
      isEmpty.fill(true, start, start + word.length);
    }
  }
  return (text) => {
    const isKnown = [...isEmpty];
    for (let start = 0; start + 2 <= run.length; start++) {
      if (text.includes(run.slice(start, start + 2))) isKnown.fill(true, start, start + 2);
    }
    const unsure = [...run].filter((_, index) => !isKnown[index]);
    return (
      unsure.length * 2 <= run.length - isEmpty.filter(Boolean).length && unsure.every((one) => text.includes(one))
    );
  };
}

/** "passwords" is known where "password" is, and "compressing" where "compressor" is. */
const stemOf = (word: string) => word.slice(0, word.length < 9 ? -1 : Math.ceil(word.length * 0.7));

function knowsRun(run: string, emptyWords: EmptyWords, isFinished: boolean): Knows {
  if (amount.test(run)) return () => true;
  const holdsRun = holds(run, isFinished);
  if (unspacedText.test(run)) {
    const knowsParts = isMadeOf(run, emptyWords);
    return (text) => holdsRun(text) || knowsParts(text);
  }
  if (run.length < 4) return holdsRun;
  const stem = run.length > 4 || run.endsWith('s') ? ` ${stemOf(run)}` : run;
  // "pdfmerger" stands for two words. A short one would be found in others, as "words" in "passwords".
  const mayBeTwo = run.length > 5;
  return (text) => holdsRun(text) || ` ${text}`.includes(stem) || (mayBeTwo && text.replaceAll(' ', '').includes(run));
}

/** Tells of a text whether it has all words of a query, but for the empty ones if there are others. */
export function knows(query: string, emptyWords = ''): Knows {
  if (!tellingPart(query, emptyWords)) return (text) => wordsOf(query).every((word) => text.includes(word));
  const empty = readEmptyWords(emptyWords);
  const telling = tellingWords(wordsOf(query), empty);
  const parts = telling
    .flatMap((word) => withoutAccents(word).match(runs)!)
    .map((run, index, {length}) => knowsRun(run, empty, index < length - 1));
  return (text) => {
    const plainText = withoutAccentsOnce(text);
    return parts.every((knowsPart) => knowsPart(plainText));
  };
}
