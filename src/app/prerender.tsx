/** Writes pages as text when the app is built. */
import {renderToString} from 'react-dom/server';
import {buildTag} from '../lib/locales.ts';
import {AppShell} from '../shell/AppShell.tsx';
import {headHtml, webManifest} from './head.ts';
import {loadView, Router, routePaths} from './router.tsx';

export {routePaths, webManifest};

export async function render(address: string) {
  const first = await loadView(address);
  const body = renderToString(<Router first={first} frame={AppShell} />);
  return {
    fill: (template: string) =>
      template
        .replace('%lang%', buildTag)
        .replace('%route%', first.path)
        .replace('<!--head-->', () => headHtml(first.page.head))
        .replace('<!--body-->', () => body),
  };
}
