/** What the beautifier's languages share. */
import {Output} from 'js-beautify/js/src/core/output.js';

const MAX_LEVEL = 500;

// The beautifier keeps a string of spaces for each level and has no setting to bound them: a page of opening braces
// would take gigabytes and end the tab. Every language indents through this one method.
const setIndent = Output.prototype.set_indent;
Output.prototype.set_indent = function (level, alignment) {
  if (level > MAX_LEVEL) throw new RangeError('CODE_TOO_DEEP');
  return setIndent.call(this, level, alignment);
};

export const BEAUTIFIER_OPTIONS = {indent_size: 2};
