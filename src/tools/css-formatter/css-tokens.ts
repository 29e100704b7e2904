/** Cuts a style sheet as finely as minifying needs it (CSS Syntax, section 4). Comments are dropped on the way. */
import {ESCAPE, SPACE, STRING_OR_URL} from '../../lib/css-syntax.ts';

export type Token = {
  text: string;
  /** The white space before it. A no-break space is none: to CSS it is a letter. */
  gap: string;
};

const WORD = String.raw`[#@]?(?:[\w\u0080-\uffff-]+|${ESCAPE})+`;
const TOKEN = new RegExp(`(${SPACE}+)|${STRING_OR_URL}|${WORD}|[^]`, 'iy');

export function readTokens(sheet: string) {
  const tokens: Token[] = [];
  const lastCommentEnd = sheet.lastIndexOf('*/');
  let gap = '';
  let followsComment = false;
  for (let position = 0; position < sheet.length; ) {
    if (sheet.startsWith('/*', position) && position + 2 <= lastCommentEnd) {
      position = sheet.indexOf('*/', position + 2) + 2;
      followsComment = true;
      continue;
    }
    TOKEN.lastIndex = position;
    const [text, space] = TOKEN.exec(sheet)!;
    if (space) gap += space;
    else {
      if (followsComment && !gap && wouldJoin(tokens.at(-1)?.text ?? '', sheet.slice(position, position + 2)))
        gap = ' ';
      tokens.push({text, gap});
      gap = '';
      followsComment = false;
    }
    position += text.length;
  }
  return tokens;
}

/** Whether two pieces that only a comment parted would be read as one. The two halves of `.a.b` would not. */
function wouldJoin(before: string, after: string) {
  const last = before.slice(-1);
  if (last === '/') return after.startsWith('*');
  if (last === '+' || last === '.') return /^\.?\d/.test(after);
  return /[\w\u0080-\uffff#@-]/.test(last) && /^(?:[\w\u0080-\uffff\\(%-]|\.\d)/.test(after);
}
