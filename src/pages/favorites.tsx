/*
 * Puts a heading and an introduction above the list of favourite tools. The page hands over the
 * whole catalogue and knows nothing of which tools are favourites; that is left to
 * `FavoriteTools`.
 */
import texts from '#texts/pages';
import {FavoriteTools} from '../browser/FavoriteTools.tsx';
import {tools} from '../shell/catalogue/catalogue.ts';
import type {PageHead} from '../shell/navigation.tsx';

export const head: PageHead = {title: texts.favorites.title};

export default function FavoritesPage() {
  return (
    <div className="app-page">
      <header className="app-page-header">
        <h1>{texts.favorites.title}</h1>
        <p>{texts.favorites.intro}</p>
      </header>
      <FavoriteTools tools={tools} />
    </div>
  );
}
