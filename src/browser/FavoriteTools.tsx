import {Star} from 'lucide-react';
import {useLayoutEffect, useRef} from 'react';
import texts from '#texts/browser';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {useFavoriteTools} from '../shell/favorites.tsx';
import {useToolListView} from '../shell/list-memory.tsx';
import {AppLink} from '../shell/navigation.tsx';
import {buttonClass} from '../ui/Button.tsx';
import {pickTools} from './pick-tools.ts';
import {ToolGrid} from './ToolGrid.tsx';

/** The favourite tools in the order in which they were added. */
export function FavoriteTools({tools}: {tools: readonly ToolEntry[]}) {
  const {favoriteSlugs, isReady} = useFavoriteTools();
  useToolListView(() => isReady);
  const favorites = pickTools(tools, favoriteSlugs);
  const list = useFocusAfterRemoval(favorites);

  if (!isReady) {
    return (
      <div className="app-empty app-empty-compact" aria-live="polite">
        <p>{texts.loadingFavorites}</p>
      </div>
    );
  }
  if (!favorites.length) {
    return (
      <div ref={list} className="app-empty favorites-empty">
        <Star size={28} />
        <div>
          <h2>{texts.noFavorites}</h2>
          <p>{texts.noFavoritesHint}</p>
        </div>
        <AppLink href="/tools" className={buttonClass({variant: 'secondary'})}>
          {texts.browseTools}
        </AppLink>
      </div>
    );
  }
  return <ToolGrid ref={list} tools={favorites} />;
}

/** A card that goes takes the focus with it. The link that stands in its place gets it, or else the last one. */
function useFocusAfterRemoval(favorites: ToolEntry[]) {
  const list = useRef<HTMLDivElement>(null);
  const shown = useRef(favorites);
  useLayoutEffect(() => {
    const place = shown.current.findIndex((tool) => !favorites.includes(tool));
    shown.current = favorites;
    if (place < 0 || document.activeElement !== document.body) return;
    const links = [...list.current!.querySelectorAll('a')];
    (links[place] ?? links.at(-1))?.focus({preventScroll: true});
  });
  return list;
}
