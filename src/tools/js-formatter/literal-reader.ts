/**
 * The beautifier has no parser. Where it misjudges the start or the end of a literal, it lays out what stands inside:
 * a regular expression after `await`, a template with braces in a substitution, any JSX. It has no setting for that, so
 * three methods of its tokenizer are replaced; they also read the scripts inside a page.
 */
import {TOKEN, type Token, Tokenizer} from 'js-beautify/js/src/javascript/tokenizer.js';

const {_allow_regexp_or_xml: expectsOperand, _read_string: readString} = Tokenizer.prototype;

/** The words before an operand that the beautifier doesn't know as such. */
const OPERAND_FOLLOWS = new Set('await default delete extends in instanceof new void'.split(' '));

Tokenizer.prototype._allow_regexp_or_xml = function (previous) {
  if (previous.text === '++' || previous.text === '--') return false;
  const isWordOfLanguage = OPERAND_FOLLOWS.has(previous.text) && previous.previous?.type !== TOKEN.DOT;
  return isWordOfLanguage || expectsOperand.call(this, previous);
};

Tokenizer.prototype._read_string = function (first) {
  if (first === '`') return readWhole(this, skipTemplate);
  const token = readString.call(this, first);
  // Either the script is broken or it was misread, and what follows may be the inside of a string.
  if (token && (token.text === first || !token.text.endsWith(first))) throw unclosed();
  return token;
};

Tokenizer.prototype._read_xml = function (first, previous) {
  const isElement = first === '<' && this._input.test(/<[\p{L}_$>]/uy) && this._allow_regexp_or_xml(previous);
  return isElement ? readWhole(this, skipElement) : null;
};

const unclosed = () => new SyntaxError('UNCLOSED_LITERAL');

/** All that `skip` passes over becomes one string, which the beautifier copies as it is. */
function readWhole(tokenizer: Tokenizer, skip: (tokenizer: Tokenizer) => void) {
  const token = tokenizer._create_token(TOKEN.STRING, ''); // first, because it takes the white space last read
  const start = tokenizer._input.__position;
  skip(tokenizer);
  token.text = tokenizer._input.__input.slice(start, tokenizer._input.__position);
  return token;
}

/** Moves past the next match of a global pattern, and gives it. */
function skipPast({_input: input}: Tokenizer, pattern: RegExp) {
  input.readUntil(pattern);
  const [found] = input.match(pattern) ?? [];
  if (!found) throw unclosed();
  return found;
}

function skipTemplate(tokenizer: Tokenizer) {
  tokenizer._input.next();
  for (;;) {
    const found = skipPast(tokenizer, /\\.|`|\$\{/gs);
    if (found === '`') return;
    if (found === '${') skipCode(tokenizer);
  }
}

function skipElement(tokenizer: Tokenizer) {
  if (skipTag(tokenizer) === '/>') return;
  for (;;) {
    const found = skipPast(tokenizer, /<\/[^>]*>|[<{]/g);
    if (found === '{') skipCode(tokenizer);
    else if (found === '<') skipElement(tokenizer);
    else return;
  }
}

/** Gives the tag's end: ">" or "/>". */
function skipTag(tokenizer: Tokenizer) {
  for (;;) {
    const found = skipPast(tokenizer, /"[^"]*"|'[^']*'|\/\/.*|\/\*[\s\S]*?(?:\*\/|$)|\{|\/?>/g);
    if (found === '{') skipCode(tokenizer);
    else if (found === '>' || found === '/>') return found;
  }
}

/** From behind an opening brace to behind its partner. */
function skipCode(tokenizer: Tokenizer) {
  let previous: Token = {type: TOKEN.START_BLOCK, text: '{'};
  for (let depth = 1; depth; ) {
    const token = tokenizer._get_next_token(previous);
    if (token.type === TOKEN.EOF) throw unclosed();
    if (token.type === TOKEN.START_BLOCK) depth++;
    if (token.type === TOKEN.END_BLOCK) depth--;
    if (!tokenizer._is_comment(token)) previous = Object.assign(token, {previous});
  }
}
