/** A JSON value as block-style YAML. Strings are always quoted, so that none is read as anything else. */
import {BoundedText} from '../../lib/bounded-text.ts';
import {isJsonObject, type JsonValue, writeJson} from '../../lib/json.ts';

const STEP = '  ';

/** YAML 1.2, section 7.4.2: a longer name has to be announced by a question mark. */
const MAX_NAME_LENGTH = 1024;

/** `level` is how far the whole is indented. Throws TEXT_TOO_LONG. */
export function jsonToYaml(root: JsonValue, level = 0) {
  const yaml = new BoundedText();

  /** The first line is indented already; `newLine` starts each further one. */
  function write(value: JsonValue, newLine: string) {
    const members = isCollection(value) ? Object.entries(value) : [];
    if (!members.length) yaml.add(writeFlat(value));
    for (const [index, [name, member]] of members.entries()) {
      if (index) yaml.add(newLine);
      if (Array.isArray(value)) yaml.add('- ');
      else yaml.add(`${writeName(name, newLine)}:${isCollection(member) ? newLine + STEP : ' '}`);
      write(member, newLine + STEP);
    }
  }
  yaml.add(STEP.repeat(level));
  write(root, `\n${STEP.repeat(level)}`);
  return yaml.toString();
}

const isCollection = (value: JsonValue) => Array.isArray(value) || isJsonObject(value);

const PLAIN_WORD = /^[\p{L}_][\p{L}\p{M}\p{N}_-]*$/u;
const READ_AS_VALUE = /^(?:null|true|false|yes|no|on|off)$/i;

function writeName(name: string, newLine: string) {
  const text = PLAIN_WORD.test(name) && !READ_AS_VALUE.test(name) ? name : writeFlat(name);
  return text.length < MAX_NAME_LENGTH ? text : `? ${text}${newLine}`;
}

/** JSON leaves these in a string as they are; YAML readers refuse them, or take them for line breaks. */
const UNREADABLE = /[\u007F-\u009F\u2028\u2029\uFFFE\uFFFF]/g;

function writeFlat(value: JsonValue) {
  const json = writeJson(value);
  // YAML 1.1, which many programs still read, takes 1e-7 for a string and 1.0e-7 for the number.
  if (typeof value === 'number') return json.replace(/^(-?\d)e/, '$1.0e');
  return json.replace(UNREADABLE, (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`);
}
