/** International Morse code (ITU-R M.1677-1, and the customary signs for ! & ; _ $). Words are parted by " / ". */

const morseTable = new Map(
  Object.entries({
    A: '.-',
    B: '-...',
    C: '-.-.',
    D: '-..',
    E: '.',
    F: '..-.',
    G: '--.',
    H: '....',
    I: '..',
    J: '.---',
    K: '-.-',
    L: '.-..',
    M: '--',
    N: '-.',
    O: '---',
    P: '.--.',
    Q: '--.-',
    R: '.-.',
    S: '...',
    T: '-',
    U: '..-',
    V: '...-',
    W: '.--',
    X: '-..-',
    Y: '-.--',
    Z: '--..',
    '0': '-----',
    '1': '.----',
    '2': '..---',
    '3': '...--',
    '4': '....-',
    '5': '.....',
    '6': '-....',
    '7': '--...',
    '8': '---..',
    '9': '----.',
    '.': '.-.-.-',
    ',': '--..--',
    '?': '..--..',
    "'": '.----.',
    '!': '-.-.--',
    '/': '-..-.',
    '(': '-.--.',
    ')': '-.--.-',
    '&': '.-...',
    ':': '---...',
    ';': '-.-.-.',
    '=': '-...-',
    '+': '.-.-.',
    '-': '-....-',
    _: '..--.-',
    '"': '.-..-.',
    $: '...-..-',
    '@': '.--.-.',
  }),
);
const symbols = new Map([...morseTable].map(([symbol, code]) => [code, symbol]));

/** A character without a code stays as it is. */
const encodeWord = (word: string) => Array.from(word, (symbol) => morseTable.get(symbol) ?? symbol).join(' ');

export const encodeMorseText = (text: string) => text.toUpperCase().split(/\s+/).map(encodeWord).join(' / ');

/** A code without a symbol becomes "?", and so does an empty word. */
function decodeWord(word: string) {
  const codes = word.trim().split(/\s+/);
  return codes.map((code) => symbols.get(code) ?? '?').join('');
}

export const decodeMorseText = (morse: string) => morse.split('/').map(decodeWord).join(' ');
