/** What the beautifier's languages share. */
import {InputScanner} from 'js-beautify/js/src/core/inputscanner.js';
import {Output} from 'js-beautify/js/src/core/output.js';

const MAX_LEVEL = 500;

// The beautifier keeps a string of spaces for each level and has no setting to bound them: a page of opening braces
// would take gigabytes and end the tab. Every language indents through this one method.
const setIndent = Output.prototype.set_indent;
Output.prototype.set_indent = function (level, alignment) {
  if (level > MAX_LEVEL) throw new RangeError('CODE_TOO_DEEP');
  return setIndent.call(this, level, alignment);
};

// Some patterns look on to the end of the text for what may stand only here, and do so at each token: a minified sheet
// of 200,000 characters took WebKit 14 seconds.
const matchAt = InputScanner.prototype.__match;
const stickyPatterns = new WeakMap<RegExp, RegExp>();
InputScanner.prototype.__match = function (pattern, index) {
  const sticky = stickyPatterns.get(pattern) ?? new RegExp(pattern, `${pattern.flags.replace('y', '')}y`);
  stickyPatterns.set(pattern, sticky);
  return matchAt.call(this, sticky, index);
};

export const BEAUTIFIER_OPTIONS = {indent_size: 2};
