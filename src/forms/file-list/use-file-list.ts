import {useState} from 'react';
import {type FileRules, findRefusal, type Refusal} from './pick-checks.ts';

type Options = FileRules & {
  /** Read once, and not checked. */
  initial?: File[];
  /** Runs at every pick, also a refused one, and at every move and removal. */
  onChange: () => void;
  onRefusal: (refusal: Refusal) => void;
};

let lastKey = 0;
/** The same file may be listed twice, so each entry has a key of its own. */
const toEntry = (file: File) => ({key: ++lastKey, file});

/** Files in the order that the user gives them. */
export function useFileList({initial = [], onChange, onRefusal, ...rules}: Options) {
  const [entries, setEntries] = useState(() => initial.map(toEntry));
  const files = entries.map(({file}) => file);

  return {
    entries,
    files,
    add(picked: File[]) {
      onChange();
      const refusal = findRefusal(files, picked, rules);
      if (refusal) onRefusal(refusal);
      else setEntries([...entries, ...picked.map(toEntry)]);
    },
    move(index: number, step: -1 | 1) {
      const neighbour = entries[index + step];
      if (!neighbour) return;
      onChange();
      setEntries(entries.with(index, neighbour).with(index + step, entries[index]!));
    },
    remove(index: number) {
      onChange();
      setEntries(entries.toSpliced(index, 1));
    },
  };
}
