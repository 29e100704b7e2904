/** The beautifier joins lines that only their break parts: `let a` and `(b)()` on the next one would become a call. */
import {Beautifier} from 'js-beautify/js/src/javascript/beautifier.js';
import {TOKEN} from 'js-beautify/js/src/javascript/tokenizer.js';

/** Begins a statement, or goes on with the one before. Words keep their lines anyway. */
const BEGINS_STATEMENT = /^[([{`"'/!~]/;

/** After one of these the statement goes on, whatever the lines are. */
const UNFINISHED = new Set([TOKEN.OPERATOR, TOKEN.EQUALS, TOKEN.COMMA, TOKEN.START_EXPR, TOKEN.DOT]);

const printToken = Beautifier.prototype.print_token;
Beautifier.prototype.print_token = function (token) {
  const {type, text} = this._flags.last_token;
  const mayBeOver = !UNFINISHED.has(type) || text === '++' || text === '--';
  if (token.newlines && mayBeOver && BEGINS_STATEMENT.test(token.text)) this.print_newline(false, true);
  printToken.call(this, token);
};
