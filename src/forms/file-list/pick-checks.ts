import {MAX_FILE_COUNT, MAX_TOTAL_SIZE, totalFileSize} from '../../files/file-sizes.ts';

/** What a list takes. How many files, and how much in all, is the same for every list. */
export type FileRules = {isAccepted: (file: File) => boolean; maxSize: number};

export type Refusal = 'type' | 'size' | 'count' | 'totalSize';

/** The first check that a pick fails. It is then refused whole. */
export function findRefusal(listed: File[], picked: File[], {isAccepted, maxSize}: FileRules): Refusal | undefined {
  const all = [...listed, ...picked];
  if (!picked.every(isAccepted)) return 'type';
  if (picked.some(({size}) => size > maxSize)) return 'size';
  if (all.length > MAX_FILE_COUNT) return 'count';
  if (totalFileSize(all) > MAX_TOTAL_SIZE) return 'totalSize';
}
