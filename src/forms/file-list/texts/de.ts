/*
 * German labels for the row buttons; `{name}` may stand anywhere in the sentence.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: '{name} nach oben verschieben',
  moveDown: '{name} nach unten verschieben',
  remove: 'Entfernen',
  removeNamed: '{name} entfernen',
} satisfies Texts;
