import type {CodeMode} from '../../forms/code-form/formatter.ts';

export type SqlDialect = 'sql' | 'mysql' | 'postgresql' | 'tsql';

export type SqlOptions = {mode: CodeMode; dialect: SqlDialect; indent: 2 | 4; uppercaseKeywords: boolean};
