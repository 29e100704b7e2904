/** A name or a phrase in eight letter-case styles. Cases change by Unicode's default rules, never by the device's language. */

/** Words end at white space, at one of `_ - . / \`, and between a small and a capital ASCII letter. */
export const splitCaseWords = (text: string) =>
  text
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .split(/[\s_\-./\\]+/)
    .filter(Boolean);

const lower = (text: string) => text.toLowerCase();
const upper = (text: string) => text.toUpperCase();

function capitalize(word: string) {
  const [first = ''] = word; // a whole code point, unlike word[0]
  return upper(first) + lower(word.slice(first.length));
}

export const caseStyles: readonly {name: string; convert: (words: string[]) => string}[] = [
  {name: 'camelCase', convert: ([first = '', ...rest]) => lower(first) + rest.map(capitalize).join('')},
  {name: 'PascalCase', convert: (words) => words.map(capitalize).join('')},
  {name: 'snake_case', convert: (words) => words.map(lower).join('_')},
  {name: 'SCREAMING_SNAKE', convert: (words) => words.map(upper).join('_')},
  {name: 'kebab-case', convert: (words) => words.map(lower).join('-')},
  {name: 'UPPERCASE', convert: (words) => upper(words.join(' '))},
  {name: 'lowercase', convert: (words) => lower(words.join(' '))},
  {name: 'Title Case', convert: (words) => words.map(capitalize).join(' ')},
];
