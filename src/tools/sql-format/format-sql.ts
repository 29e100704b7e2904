/** Only these four of the library's twenty dialects are named, so only they are shipped. */
import {formatDialect, mysql, postgresql, sql, transactsql} from 'sql-formatter';
import type {SqlOptions} from './sql-options.ts';

const dialects = {sql, mysql, postgresql, tsql: transactsql};

/** Throws the library's English message for a text that it can't parse. */
export const formatSql = (query: string, {dialect, indent, uppercaseKeywords}: SqlOptions) =>
  formatDialect(query, {
    dialect: dialects[dialect],
    tabWidth: indent,
    keywordCase: uppercaseKeywords ? 'upper' : 'preserve',
  });
