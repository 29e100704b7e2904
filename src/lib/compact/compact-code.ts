/**
 * Removes the blanks of a script, a query or a page whose removal can't change its meaning; never a comment or a line
 * break. The scanners are small on purpose: at the first thing they don't fully understand, they give the text back.
 */
import {compactHtml} from './compact-html.ts';
import {Scanner} from './scanner.ts';

/** `language` is "html", "js" or an SQL dialect. A result equal to the text says that nothing could safely go. */
export function compactCode(text: string, language: string) {
  if (language === 'html') return compactHtml(text) ?? text;
  return compact(text, language === 'js' ? javaScript : sql(language)) ?? text;
}

type Syntax = {
  /** Found anywhere, this puts the whole text beyond the scanner. */
  refuses: RegExp;
  /** Matches a comment or a quoted text whole. */
  verbatim: RegExp;
  /** Outside of those, one of these opens something that is unclosed or not understood. */
  unsure: RegExp;
};

const anyOf = (...patterns: (RegExp | false)[]) =>
  new RegExp(patterns.flatMap((pattern) => (pattern ? pattern.source : [])).join('|'), 'y');

const javaScript: Syntax = {
  refuses: /^#!/,
  verbatim: anyOf(/\/\/.*/, /\/\*[\s\S]*?\*\//, /"(?:[^"\\]|\\[\s\S])*"/, /'(?:[^'\\]|\\[\s\S])*'/),
  // A regular expression, a template and markup all hold blanks that count, and only a parser can tell where they are.
  unsure: /["'/`<>]/y,
};

const sql = (dialect: string): Syntax => ({
  // What a backslash does depends on the server's settings; after the two words comes text that is no SQL.
  refuses: /\\|\b(?:copy|delimiter)\b/i,
  verbatim: anyOf(
    /--[^\n]*/,
    dialect === 'mysql' && /#[^\n]*/,
    /\/\*(?:(?!\/\*)[\s\S])*?\*\//, // some servers nest comments and some don't
    /"[^"]*"|'[^']*'|`[^`]*`/, // a doubled quote reads as two texts side by side, which comes to the same
    dialect === 'tsql' && /\[(?:[^\]]|\]\])*\](?!\])/,
  ),
  unsure: anyOf(/["'`$]|\/\*/, dialect === 'tsql' && /\[/),
});

const BLANKS = /[ \t]+/y;
const isInLine = (character = '\n') => !'\r\n\u2028\u2029'.includes(character);

function compact(text: string, {refuses, verbatim, unsure}: Syntax) {
  if (refuses.test(text)) return undefined;
  const scanner = new Scanner(text);
  let result = '';
  while (!scanner.isDone) {
    const before = text[scanner.position - 1];
    if (scanner.take(BLANKS)) {
      if (isInLine(before) && isInLine(text[scanner.position])) result += ' ';
      continue;
    }
    const kept = scanner.take(verbatim);
    if (!kept && scanner.take(unsure)) return undefined;
    result += kept || text[scanner.position++];
  }
  return result;
}
