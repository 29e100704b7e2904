/**
 * Where a tag isn't written as the beautifier expects, its quotes and slashes end up in the wrong attribute, and links
 * lead nowhere. Such a tag is copied as it is, up to where a browser would end it (HTML Standard, section 13.2.5).
 */
import {TOKEN, Tokenizer} from 'js-beautify/js/src/html/tokenizer.js';

const {_read_attribute: readAttribute, _read_open: readOpen} = Tokenizer.prototype;

/** An unquoted value that ends in a slash is left out: the beautifier would take that for the tag's own. */
const VALUE = String.raw`"[^"]*"|'[^']*'|[^\s"'=<>]*[^\s"'=<>/](?=[\s>])`;
const EXPECTED_TAG = new RegExp(String.raw`(?:[^\s"'<>/=]+(?:\s*=\s*(?:${VALUE}))?(?:\s+|(?=/?>)))*/?>`, 'y');
const TAG_PIECE = /=\s*(?:"[^"]*"|'[^']*')|[^=>]+|=/y;
/** Code for a server may hold quotes and brackets of its own, and the beautifier knows about it. */
const SERVER_CODE = /<[?%]|\{[{%]/;

Tokenizer.prototype._read_attribute = function (first, previous, opened) {
  const input = this._input;
  if (previous === opened && opened?.text.startsWith('<') && !input.test(EXPECTED_TAG)) {
    const start = input.__position;
    while (input.match(TAG_PIECE)) {}
    const attributes = input.__input.slice(start, input.__position);
    if (attributes && input.peek() && !SERVER_CODE.test(attributes)) {
      return this._create_token(TOKEN.ATTRIBUTE, attributes.trimEnd());
    }
    input.__position = start;
  }
  return readAttribute.call(this, first, previous, opened);
};

/** In `a < b` nothing is opened. */
Tokenizer.prototype._read_open = function (first, opened) {
  const isText = first === '<' && !opened && !this._input.test(/<[a-z/!?%]/iy);
  return isText ? this._create_token(TOKEN.TEXT, this._input.next()!) : readOpen.call(this, first, opened);
};
