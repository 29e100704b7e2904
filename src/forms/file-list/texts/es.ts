/*
 * Spanish labels for the row buttons; `remove` is the one drawn as text.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: 'Mover {name} arriba',
  moveDown: 'Mover {name} abajo',
  remove: 'Quitar',
  removeNamed: 'Eliminar {name}',
} satisfies Texts;
