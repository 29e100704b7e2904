import {readFile} from 'node:fs/promises';

const LANGUAGES = /(?<=const supported = )\[.*?\]/;

/** The site's start page, which leads only to languages that this build has. */
export async function startPage(languages: readonly string[]) {
  const page = await readFile('public/index.html', 'utf8');
  if (!LANGUAGES.test(page)) throw new Error('The start page names no languages');
  return page.replace(LANGUAGES, JSON.stringify(languages).replaceAll('"', "'"));
}
