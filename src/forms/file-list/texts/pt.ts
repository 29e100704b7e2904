/*
 * Portuguese labels for the row buttons; the type doesn't check that `{name}` is there.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: 'Mover {name} para cima',
  moveDown: 'Mover {name} para baixo',
  remove: 'Remover',
  removeNamed: 'Remover {name}',
} satisfies Texts;
