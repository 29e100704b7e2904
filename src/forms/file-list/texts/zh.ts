/*
 * Simplified Chinese labels for the row buttons; `{name}` tells apart rows with the same buttons.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: '上移 {name}',
  moveDown: '下移 {name}',
  remove: '移除',
  removeNamed: '移除 {name}',
} satisfies Texts;
