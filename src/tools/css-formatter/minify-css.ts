/**
 * Takes the comments, the line breaks, the white space around punctuation and each block's last semicolon out of a
 * style sheet, except where that would change what the sheet does. No value or selector is rewritten.
 */
import {readTokens, type Token} from './css-tokens.ts';

export function minifyCss(sheet: string) {
  const statements = splitStatements(readTokens(sheet.replace(/^\uFEFF/, '')));
  const closesBlock = (statement?: Token[]) => statement?.[0]?.text === '}';
  return statements
    .map((tokens, index) => {
      const text = writeStatement(tokens);
      return tokens.at(-1)?.text === ';' && closesBlock(statements[index + 1]) ? text.slice(0, -1) : text;
    })
    .join('');
}

const CLOSERS = new Map([
  ['(', ')'],
  ['[', ']'],
  ['{', '}'],
]);
const STATEMENT_ENDS = new Set(['{', '}', ';']);

const isCustomProperty = ([name, colon]: Token[]) => colon?.text === ':' && name!.text.startsWith('--');

/** Each statement ends with its "{", "}" or ";". Inside brackets or a custom property's value, those end nothing. */
function splitStatements(tokens: Token[]) {
  const statements: Token[][] = [];
  const awaited: string[] = [];
  let statement: Token[] = [];
  for (const token of tokens) {
    const {text} = token;
    statement.push(token);
    if (!awaited.length && STATEMENT_ENDS.has(text) && !(text === '{' && isCustomProperty(statement))) {
      statements.push(statement);
      statement = [];
    } else if (CLOSERS.has(text)) awaited.push(CLOSERS.get(text)!);
    else if (text === awaited.at(-1)) awaited.pop();
  }
  return [...statements, statement];
}

/** In a selector a space beside a colon counts: `.menu :hover` is not `.menu:hover`. */
function holdsSelector(tokens: Token[]) {
  if (tokens.some(({text}, index) => text === '(' && /^selector$/i.test(tokens[index - 1]?.text ?? ''))) return true;
  const first = tokens[0]?.text ?? '';
  if (/^@custom-selector$/i.test(first)) return true;
  return tokens.at(-1)?.text === '{' && !/^@(?:media|supports|container)$/i.test(first);
}

function writeStatement(tokens: Token[]) {
  const isSelector = holdsSelector(tokens);
  // Older browsers drop a custom property whose value is not even a space.
  const isEmptyProperty = isCustomProperty(tokens) && tokens.length === 3 && STATEMENT_ENDS.has(tokens[2]!.text);

  function gapBefore({text, gap}: Token, index: number) {
    const previous = tokens[index - 1]?.text;
    if (!previous || !gap) return '';
    if (isEmptyProperty && index === 2) return ' ';
    if ([previous, text].some((piece) => piece === ',' || STATEMENT_ENDS.has(piece))) return '';
    const isBesideColon = previous === ':' || text === ':';
    if (isBesideColon && !isSelector) return '';
    // An escape such as \31 swallows the first space after it.
    const escapeEnd = /\\[\da-f]{1,6}$/i.test(previous) ? ' ' : '';
    return escapeEnd + (isBesideColon || gap.includes('\n') ? ' ' : gap);
  }
  return tokens.map((token, index) => gapBefore(token, index) + token.text).join('');
}
