/** Writes pages as text when the app is built. */
import {renderToString} from 'react-dom/server';
import {buildTag} from '../lib/locales.ts';
import {headHtml, webManifest} from './head.ts';
import {Router} from './router.tsx';
import {loadPage, routeOf, routePaths} from './routes.ts';
import {searchExtras} from './search-extras.ts';
import {startFailureScript} from './start-failure.tsx';

export {routePaths};

/** The files beside a language's pages that are made from its texts, by their names. */
export const dataFiles = new Map([
  ['manifest.webmanifest', webManifest],
  ['search.json', JSON.stringify(searchExtras)],
]);

export async function render(address: string) {
  const path = routeOf(address);
  const first = {path, page: await loadPage(path), turn: 0};
  const body = renderToString(<Router first={first} />);
  return {
    fill: (template: string) =>
      template
        .replace('%lang%', buildTag)
        .replace('%route%', first.path)
        .replace('<!--head-->', () => headHtml(first.page.head))
        .replace('<!--start-failure-->', () => startFailureScript)
        .replace('<!--body-->', () => body),
  };
}
