/** Makes names that TypeScript accepts out of whatever a JSON key or the user offers. */

/** The language's reserved words, its own types, and the words that mean something else where a type is expected. */
const reserved = new Set(
  `await break case catch class const continue debugger default delete do else enum export extends false finally for
  function if implements import in instanceof interface let new null package private protected public return static
  super switch this throw true try typeof var void while with yield
  any bigint boolean never number object string symbol undefined unknown
  as infer intrinsic keyof readonly unique`.split(/\s+/),
);

export const cleanRootName = (typed: string) => typed.replace(/[^\w$]/g, '');

/** For a name whose characters are all allowed: `2fa` gives `_2fa`, and `class` gives `_class`. */
export const asIdentifier = (name: string) =>
  /^[\p{ID_Start}_$]/u.test(name) && !reserved.has(name) ? name : `_${name}`;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** `first-name` gives `FirstName`. */
export const interfaceNameFor = (key: string) =>
  asIdentifier(
    key
      .split(/[^\p{ID_Continue}$]+/u)
      .map(capitalize)
      .join(''),
  );

/** JSON leaves the line and paragraph separators as they are, but the compiler may end a line at them. */
const stringLiteral = (text: string) =>
  JSON.stringify(text).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

export const propertyNameFor = (key: string) => (/^[A-Za-z_$][\w$]*$/.test(key) ? key : stringLiteral(key));
