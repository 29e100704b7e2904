/** A file of its own, so that of the whole package only the writer is fetched, and only at the first split. */
import {zipSync} from 'fflate';

/** APPNOTE 4.4.2: of an archive that says MS-DOS, some programs read the names in that system's character set. */
const MADE_ON_UNIX = 3;
/** A plain file that its owner may write and everyone may read. */
const FILE_MODE = 0o100644 << 16;

/** Stored, not compressed: PDFs are compressed already. */
export const writeZip = (entries: ReadonlyMap<string, Uint8Array>) =>
  zipSync(Object.fromEntries(entries), {level: 0, os: MADE_ON_UNIX, attrs: FILE_MODE});
