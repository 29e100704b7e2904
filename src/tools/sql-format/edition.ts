/** All that differs between the Simplified Chinese build and the other nine. */
import {buildLocale} from '../../lib/locales.ts';
import type {SqlDialect} from './sql-options.ts';

type Edition = {
  /** The first one is chosen at the start. */
  dialects: readonly {key: SqlDialect; label: string}[];
  /** Drop-down lists above the field, in place of buttons under it. */
  hasOptionLists: boolean;
  isNoteFirst: boolean;
  field: {rows: number; maxLength?: number};
};

const vendorDialects = [
  {key: 'mysql', label: 'MySQL'},
  {key: 'postgresql', label: 'PostgreSQL'},
  {key: 'tsql', label: 'T-SQL'},
] as const;

export const edition: Edition =
  buildLocale === 'zh'
    ? {
        dialects: [...vendorDialects, {key: 'sql', label: 'Standard SQL'}],
        hasOptionLists: true,
        isNoteFirst: true,
        field: {rows: 8, maxLength: 500_000},
      }
    : {
        dialects: [{key: 'sql', label: 'SQL'}, ...vendorDialects],
        hasOptionLists: false,
        isNoteFirst: false,
        field: {rows: 6},
      };
