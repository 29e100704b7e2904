/*
 * French labels for the row buttons; `removeNamed` becomes the `aria-label` of the remove button.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: 'Déplacer {name} vers le haut',
  moveDown: 'Déplacer {name} vers le bas',
  remove: 'Retirer',
  removeNamed: 'Supprimer {name}',
} satisfies Texts;
