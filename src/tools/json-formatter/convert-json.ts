import texts from '#texts/tools/json-formatter';
import {failureReason} from '../../forms/text-form/failure-reason.ts';
import type {Conversion} from '../../forms/text-form/text-mode.ts';
import {errorCode} from '../../lib/error-code.ts';
import {type JsonValue, readJson, writeJson} from '../../lib/json.ts';
import {jsonToCsv} from './json-to-csv.ts';
import {jsonToYaml} from './json-to-yaml.ts';

export const jsonModes = ['pretty', 'minify', 'csv', 'yaml'] as const;
export type JsonMode = (typeof jsonModes)[number];

const writers: Record<JsonMode, (value: JsonValue) => string> = {
  pretty: (value) => writeJson(value, 2),
  minify: writeJson,
  csv: jsonToCsv,
  yaml: jsonToYaml,
};

export function convertJson(input: string, mode: JsonMode): Conversion {
  if (!input.trim()) return {output: '', error: texts.blankInput};
  try {
    return {output: writers[mode](readJson(input)), error: ''};
  } catch (failure) {
    return {output: '', error: describe(failure)};
  }
}

function describe(failure: unknown) {
  if (failure instanceof SyntaxError) return texts.syntaxErrorPrefix + failure.message;
  const messages: Record<string, string> = texts.failures;
  return messages[errorCode(failure)] ?? failureReason(failure);
}
