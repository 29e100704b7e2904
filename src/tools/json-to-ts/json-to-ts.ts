/** TypeScript declarations for a JSON value. A list has the type of its first element; there are no unions. */
import {ExactNumber, isJsonObject, type JsonObject, type JsonValue, readJson} from '../../lib/json.ts';
import {DeclarationTable} from './declaration-table.ts';
import {asIdentifier, interfaceNameFor, propertyNameFor} from './type-names.ts';

/** Throws what `readJson` throws. */
export function jsonToTypeScript(text: string, rootName: string) {
  const value = readJson(text);
  const name = asIdentifier(rootName);
  const listName = asIdentifier(`${rootName}List`);
  const table = new DeclarationTable(Array.isArray(value) ? [name, listName] : [name]);
  const output = (...aliases: string[]) => [...table.outermostFirst(), ...aliases].join('\n\n');

  if (isJsonObject(value)) {
    writeInterface(value, name, table);
    return output();
  }
  if (!Array.isArray(value)) return output(`type ${name} = ${typeScriptTypeOf(value, name, table)};`);

  const record = firstRecordOf(value);
  if (record) writeInterface(record, name, table);
  return output(`type ${listName} = ${record ? `${name}[]` : typeScriptTypeOf(value, name, table)};`);
}

/** Rows count as records too, with their positions as keys, unless a later row lacks a position of the first. */
function firstRecordOf(list: JsonValue[]) {
  const [first] = list;
  if (isJsonObject(first)) return first;
  if (!Array.isArray(first)) return undefined;
  return list.some((row) => Array.isArray(row) && row.length < first.length) ? undefined : first;
}

function writeInterface(object: JsonObject | JsonValue[], name: string, table: DeclarationTable) {
  table.add(name, interfaceBody(object, table));
}

function interfaceBody(object: JsonObject | JsonValue[], table: DeclarationTable) {
  const properties = Object.entries(object).map(
    ([key, value]) => `  ${propertyNameFor(key)}: ${typeScriptTypeOf(value, key, table)};\n`,
  );
  return `{\n${properties.join('')}}`;
}

/** Adds the interfaces of the objects that it meets to the table. */
function typeScriptTypeOf(value: JsonValue, nameHint: string, table: DeclarationTable): string {
  if (value === null) return 'unknown';
  if (value instanceof ExactNumber) return 'number';
  if (Array.isArray(value)) return `${typeScriptTypeOf(value[0] ?? null, `${nameHint}Item`, table)}[]`;
  if (isJsonObject(value)) return table.share(interfaceNameFor(nameHint), interfaceBody(value, table));
  return typeof value;
}
