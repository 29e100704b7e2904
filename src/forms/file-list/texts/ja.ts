/*
 * Japanese labels for the row buttons, where the file's name comes first.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: '{name}を上に移動',
  moveDown: '{name}を下に移動',
  remove: '削除',
  removeNamed: '{name}を削除',
} satisfies Texts;
