/*
 * Italian labels for the row buttons; the move labels are `aria-label`s of bare arrows.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: 'Sposta {name} in alto',
  moveDown: 'Sposta {name} in basso',
  remove: 'Rimuovi',
  removeNamed: 'Rimuovi {name}',
} satisfies Texts;
