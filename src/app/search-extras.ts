/**
 * What the tools add for the search: each tool's room may hold a `search.ts`. Those files run when the app is built,
 * so that the lists get their outcome without the code and tables it was made from.
 */
import type {ToolSearchExtra, ToolSearchExtras} from '../browser/tool-search.ts';

const files = import.meta.glob<ToolSearchExtra>('../tools/*/search.ts', {eager: true, import: 'default'});

export const searchExtras: ToolSearchExtras = Object.fromEntries(
  Object.entries(files).map(([file, extra]) => [file.split('/')[2], extra]),
);
