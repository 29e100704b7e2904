/** Only these four of the library's twenty dialects are named, so only they are shipped. */
import {type DialectOptions, formatDialect, mysql, postgresql, sql, transactsql} from 'sql-formatter';
import type {SqlOptions} from './sql-options.ts';

/** The library puts blanks between the characters of an operator that a dialect lacks, and no server accepts that. */
const withOperators = (dialect: DialectOptions, operators: string): DialectOptions => {
  const {tokenizerOptions} = dialect;
  const known = tokenizerOptions.operators ?? [];
  return {...dialect, tokenizerOptions: {...tokenizerOptions, operators: [...known, ...operators.split(' ')]}};
};

/** The standard reserves these, but people have tables of such names, and on some servers a table's case counts. */
const TABLE_NAMES = new Set(
  'ELEMENT LANGUAGE MEMBER METHOD MODULE PARAMETER RESULT SEARCH TRANSLATION USER'.split(' '),
);

const withTableNames = (dialect: DialectOptions): DialectOptions => {
  const {tokenizerOptions} = dialect;
  const reservedKeywords = tokenizerOptions.reservedKeywords.filter((word) => !TABLE_NAMES.has(word));
  return {...dialect, tokenizerOptions: {...tokenizerOptions, reservedKeywords}};
};

const dialects = {
  sql: withTableNames(withOperators(sql, '-> ->> == << >> => <=> <-> **')),
  mysql,
  // Those of the extensions that come with the server, and of widespread ones for places and full text.
  postgresql: withOperators(
    postgresql,
    '?~ ?@ ?@> ?<@ ^? ^~ ^@> ^<@ <<->> <<#>> %% %# #= #<# #># #<=# #>=# <=> <#> <+> <~> ~== |=| &&& &@ &@~',
  ),
  tsql: withOperators(transactsql, '<< >> ||'),
};

/** The library would read the new delimiter as operators, and part it or join it to the next line. */
const DELIMITER_COMMAND = /^[ \t]*delimiter[ \t]+[$/;|]+[ \t]*$/im;

/** MySQL's dialect takes the dollars for names, and would lay out the text between them. */
const DOLLAR_QUOTE = /\b(?:as|do|is)\s+\$\w*\$/i;

/** Throws an English message, as a rule the library's, for a text that it can't parse. */
export function formatSql(query: string, {dialect, indent, uppercaseKeywords}: SqlOptions) {
  if (DELIMITER_COMMAND.test(query)) {
    throw new SyntaxError('Parse error: DELIMITER is not supported. Format the statements without it.');
  }
  if (dialect === 'mysql' && DOLLAR_QUOTE.test(query)) {
    throw new SyntaxError('Parse error: MySQL has no text in $$. Choose PostgreSQL.');
  }
  const formatted = formatDialect(query, {
    dialect: dialects[dialect],
    tabWidth: indent,
    keywordCase: uppercaseKeywords ? 'upper' : 'preserve',
  });
  return restoreGapsBeforeStrings(query, formatted);
}

/**
 * Two strings are one only with a line break between them, which the library takes away; and it parts a prefix that
 * the dialect lacks from its string (`E'\n'`). No apostrophe comes or goes, so the texts' pieces correspond.
 */
function restoreGapsBeforeStrings(query: string, formatted: string) {
  const typed = query.split("'");
  const restore = (piece: string, index: number) => {
    const original = typed[index]!;
    const isBetweenApostrophes = index > 0 && index < typed.length - 1;
    if (isBetweenApostrophes && !original.trim() && original.includes('\n')) return original;
    return /\b[benx]$/i.test(original) ? piece.trimEnd() : piece;
  };
  return formatted.split("'").map(restore).join("'");
}
