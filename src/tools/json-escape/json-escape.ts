import {readJson, writeJson} from '../../lib/json.ts';

/** The body of a string literal, without its quotation marks. */
export const escapeJsonText = (text: string) => JSON.stringify(text).slice(1, -1);

/** Takes a string literal with or without its quotation marks. */
export function unescapeJsonText(escaped: string) {
  const trimmed = escaped.trim();
  return indentIfStructured(JSON.parse(trimmed.startsWith('"') ? trimmed : `"${trimmed}"`));
}

/** Only objects and arrays are laid out: a text such as 1.50 is JSON too, but has to come back as it was. */
function indentIfStructured(text: string) {
  if (!/^\s*[[{]/.test(text)) return text;
  try {
    return writeJson(readJson(text), 2);
  } catch {
    return text;
  }
}

export const minifyJsonText = (json: string) => writeJson(readJson(json));
