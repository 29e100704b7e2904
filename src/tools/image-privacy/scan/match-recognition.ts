/** Picks the phone numbers, e-mail addresses and QR codes out of what a recogniser has seen. */
import type {Box, PrivacyRecognition, RecognizedWord} from '../../../lib/ocr/recognition.ts';

export type PrivacyCandidate = Box & {kind: 'phone' | 'email' | 'qr'};

type Span = {start: number; end: number};

/** Recognition likes to put spaces around dots and the at sign. */
const EMAIL = /[\w%+'-]+(?:\s*\.\s*[\w%+'-]+)*\s*@\s*[a-z\d-]+(?:\s*\.\s*[a-z\d-]+)*\s*\.\s*[a-z]{2,}/gi;
const DATE = /\b(?:19|20)\d\d([-/.])\d\d?\1\d\d?\b/g;
const DIGIT_RUN = /\+?\(?\d[\d ().-]*\d/g;
/** The shortest number that ends at a space, within a run that is too long for one. */
const NUMBER_IN_RUN = /(?<=^| )\+?\(?\d(?:[ ().-]*\d){9,14}?\)?(?= |$)/g;

const FEWEST_DIGITS = 10;
/** ITU-T E.164. */
const MOST_DIGITS = 15;

export const boxAroundAll = (boxes: readonly Box[]): Box => ({
  left: Math.min(...boxes.map(({left}) => left)),
  top: Math.min(...boxes.map(({top}) => top)),
  right: Math.max(...boxes.map(({right}) => right)),
  bottom: Math.max(...boxes.map(({bottom}) => bottom)),
});

export function matchRecognition({words, codes}: PrivacyRecognition): PrivacyCandidate[] {
  const lines = new Map<RecognizedWord['line'], RecognizedWord[]>();
  for (const word of words) lines.set(word.line, [...(lines.get(word.line) ?? []), word]);
  return [...codes.map((code) => ({...code, kind: 'qr' as const})), ...[...lines.values()].flatMap(matchLine)];
}

/** A match takes the whole of every word that it touches. */
function matchLine(words: RecognizedWord[]): PrivacyCandidate[] {
  let text = '';
  const placed = words.map((word) => {
    if (text) text += ' ';
    const start = text.length;
    text += word.text.normalize('NFKC'); // full-width digits and signs take their plain forms
    return {...word, start, end: text.length};
  });
  const candidate = (kind: PrivacyCandidate['kind'], {start, end}: Span) => ({
    kind,
    ...boxAroundAll(placed.filter((word) => word.end > start && word.start < end)),
  });
  return [
    ...[...text.matchAll(EMAIL)].map((match) => candidate('email', spanOf(match))),
    ...findPhoneSpans(text).map((span) => candidate('phone', span)),
  ];
}

function findPhoneSpans(text: string): Span[] {
  // A date beside a number would run together with it.
  const withoutDates = text.replace(DATE, (date) => '_'.repeat(date.length));
  return [...withoutDates.matchAll(DIGIT_RUN)].flatMap((run) => {
    const digits = countDigits(run[0]);
    if (digits < FEWEST_DIGITS) return [];
    if (digits <= MOST_DIGITS) return spanOf(run);
    // Several numbers in a row leave no digit over. What does, such as a card number, is something else.
    const numbers = [...run[0].matchAll(NUMBER_IN_RUN)];
    const isUsedUp = countDigits(numbers.map(([number]) => number).join()) === digits;
    return isUsedUp ? numbers.map((number) => spanOf(number, run.index)) : [];
  });
}

const countDigits = (text: string) => text.replace(/\D/g, '').length;

const spanOf = (match: RegExpExecArray, offset = 0): Span => ({
  start: offset + match.index,
  end: offset + match.index + match[0].length,
});
