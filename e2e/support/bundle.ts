import {build, type LibraryOptions, type Rolldown} from 'vite';

/** A file with all that it imports, as one text: a module, or with `globalName` a script that leaves its exports there. */
export async function bundle(entry: string, globalName?: string) {
  const lib: LibraryOptions = {entry, name: globalName, formats: [globalName ? 'iife' : 'es']};
  const built = await build({configFile: false, publicDir: false, logLevel: 'error', build: {write: false, lib}});
  return (built as Rolldown.RolldownOutput[])[0]!.output[0].code;
}
