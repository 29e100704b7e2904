import type {Texts} from './en.ts';

export default {
  head: {
    title: 'RegEx-Tester – Treffer schon beim Tippen',
    description:
      'Testen Sie einen regulären Ausdruck an Ihrem Text und sehen Sie jeden Treffer schon beim Tippen hervorgehoben.',
    keywords: ['RegEx testen', 'regulärer Ausdruck', 'reguläre Ausdrücke testen', 'RegEx online'],
  },
  pattern: 'Regulärer Ausdruck',
  patternPlaceholder: 'z.\u202FB. \\d{3}-\\d{4}',
  flags: 'Flaggen',
  flagNames: {g: 'Global', i: 'Groß-/Kleinschreibung unabhängig', m: 'Multiline', s: 'Dotall'},
  text: 'Teststring',
  textPlaceholder: 'Text eingeben, den geprüft werden soll...',
  matches: 'Übereinstimmungen: {count}',
  noMatch: 'Keine Übereinstimmungen',
  details: 'Match-Details',
  match: 'Index {index}: {text}',
  groups: 'Gruppen: [{groups}]',
  timeout: 'Der Ausdruck benötigte mehr als 250 ms und wurde abgebrochen, um die App reaktiv zu halten.',
  failed: 'Der Ausdruck konnte nicht ausgeführt werden.',
} satisfies Texts;
