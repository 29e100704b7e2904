/** Names that every system can store. They are cut between whole characters, in two measures at once. */

/** Apple, Windows and Linux file systems all take 255 bytes or more. */
const MAX_NAME_BYTES = 255;
/** The optical transfer carries a little less, and what the app proposes can be sent as it is. */
export const MAX_SENT_NAME_BYTES = 240;
const MAX_NAME_LENGTH = 180;
const MAX_BASE_LENGTH = 80;

const byteLength = (text: string) => new TextEncoder().encode(text).length;

const clean = (name: string) =>
  name
    .replace(/[<>:"/\\|?*\p{Cc}]/gu, '-')
    .trim()
    .replace(/^\.+/, '');

/** The longest start of the base that fits together with what follows it. */
function cut(base: string, tail: string, maxLength: number, maxBytes: number) {
  let bytes = byteLength(tail);
  let taken = '';
  for (const character of base) {
    bytes += byteLength(character);
    if (bytes > maxBytes || taken.length + character.length > maxLength) break;
    taken += character;
  }
  return taken || 'file';
}

/** The name under which a result may leave the app. */
export function downloadFileName(name: string, maxBytes = MAX_NAME_BYTES) {
  const cleaned = clean(name);
  const extension = /\.[^.]{1,16}$/u.exec(cleaned)?.[0] ?? '';
  const base = cleaned.slice(0, cleaned.length - extension.length);
  return cut(base, extension, MAX_NAME_LENGTH - extension.length, maxBytes) + extension;
}

export const withoutExtension = (name: string) => name.replace(/\.[^.]+$/, '');

/** An input's name as the start of its result's name; leaves room for the suffix but does not append it. */
export const fileBaseName = (name: string, suffix = '') =>
  cut(clean(withoutExtension(name)), suffix, MAX_BASE_LENGTH, MAX_SENT_NAME_BYTES);

/** The name that a result starts with. It can be saved, shared and sent, and typed it would not be refused. */
export function proposedFileName(name: string) {
  const base = withoutExtension(name);
  const extension = name.slice(base.length);
  const readable = clean(base.replace(/\p{Bidi_Control}/gu, '')).replace(/^[\s.]+|[\s.]+$/g, '');
  const maxLength = MAX_NAME_LENGTH - extension.length;
  return cut(readable, extension, maxLength, MAX_SENT_NAME_BYTES).replace(/[\s.]+$/, '') + extension;
}

/** A mark that turns the reading direction can disguise an extension, and reverses a sentence that quotes the name. */
export const withoutDirectionControls = (name: string) => name.replace(/\p{Bidi_Control}/gu, '-');

/** Half a surrogate pair, or a mark that turns the reading direction and can disguise an extension. */
const MISLEADING = /[\p{Surrogate}\p{Bidi_Control}]/u;

/** The full name for what the user typed. A name that would have to be changed is refused instead. */
export function resolveOutputFileName(typed: string, extension: string) {
  const suffixes = extension === '.jpg' ? ['.jpg', '.jpeg'] : [extension];
  const base = withoutSuffixes(typed.trim(), suffixes);
  if (!base || base.endsWith('.') || MISLEADING.test(base)) return;
  const name = base + extension;
  return downloadFileName(name) === name ? name : undefined;
}

function withoutSuffixes(text: string, suffixes: string[]) {
  for (let rest = text; ; ) {
    const suffix = suffixes.find((one) => rest.slice(-one.length).toLowerCase() === one);
    if (!suffix) return rest;
    rest = rest.slice(0, -suffix.length).trimEnd();
  }
}
