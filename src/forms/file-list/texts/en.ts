/**
 * Labels the row buttons of an ordered file list, with the file's name put in for `{name}`.
 */
const texts = {
  moveUp: 'Move {name} up',
  moveDown: 'Move {name} down',
  remove: 'Remove',
  removeNamed: 'Remove {name}',
};

/**
 * The values widen to `string`, so a translation must match the keys, not the words.
 */
export type Texts = typeof texts;
export default texts;
