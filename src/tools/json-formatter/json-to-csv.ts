/** A JSON list as a table (RFC 4180, with line feeds): a header, then one line for each element. */
import {BoundedText} from '../../lib/bounded-text.ts';
import {isJsonObject, type JsonValue, writeJson} from '../../lib/json.ts';

/** Throws CSV_NEEDS_LIST, CSV_NULL_ROW or TEXT_TOO_LONG. */
export function jsonToCsv(rows: JsonValue) {
  if (!Array.isArray(rows) || !rows.length) throw new Error('CSV_NEEDS_LIST');
  const columns = columnsOf(rows);
  if (rows[0] === null || (columns.length && rows.includes(null))) throw new TypeError('CSV_NULL_ROW');

  // A lone empty cell would be an empty line, which readers skip.
  const lineOf = (cells: string[]) => (cells.length === 1 && !cells[0] ? '""' : cells.map(quote).join(','));
  const csv = new BoundedText();
  csv.add(lineOf(columns));
  for (const row of rows) csv.add(`\n${lineOf(columns.map((name) => cellText(entry(row, name))))}`);
  return csv.toString();
}

/** The first row decides; only objects, whose names mean something, may add to its columns. */
function columnsOf(rows: JsonValue[]) {
  const [first] = rows;
  if (isJsonObject(first)) return [...new Set(rows.filter(isJsonObject).flatMap(Object.keys))];
  return isIndexed(first) ? Object.keys(first) : [];
}

const isIndexed = (value?: JsonValue) => typeof value === 'string' || Array.isArray(value);

function entry(row: JsonValue, name: string) {
  if (isJsonObject(row)) return row[name];
  return isIndexed(row) && /^(?:0|[1-9]\d*)$/.test(name) ? row[Number(name)] : undefined;
}

function cellText(value: JsonValue | undefined): string {
  if (value === undefined || value === null) return '';
  if (typeof value === 'string') return value;
  return Array.isArray(value) ? value.map(cellText).join(',') : writeJson(value);
}

const quote = (text: string) => (/[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text);
