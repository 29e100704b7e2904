/*
 * Korean labels for the row buttons; `{name}` must keep its spelling to be filled.
 */
import type {Texts} from './en.ts';

export default {
  moveUp: '{name} 위로 이동',
  moveDown: '{name} 아래로 이동',
  remove: '삭제',
  removeNamed: '{name} 제거',
} satisfies Texts;
