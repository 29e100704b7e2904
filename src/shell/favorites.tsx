/**
 * The user's favourite tools: an ordered list of slugs on the device, shared by all languages and open documents.
 * Slugs that the catalogue doesn't know stay in the stored list and are never shown.
 */
import {createContext, type ReactNode, useContext, useMemo} from 'react';
import {deviceStorage} from '../lib/storage.ts';
import {parseStoredList, useStoredText, writeStoredText} from '../lib/stored-text.ts';
import {tools} from './catalogue/catalogue.ts';

const FAVORITE_TOOLS_STORAGE_KEY = 'quorvane.favorite-tools.v1';
const catalogueSlugs = tools.map(({slug}) => slug);

type Favorites = {
  /** In the order in which they were added. */
  favoriteSlugs: string[];
  /** False until the device's list has been read. */
  isReady: boolean;
  toggleFavorite: (slug: string) => void;
};

export const parseStoredFavoriteToolSlugs = (raw: string | null | undefined) => [...new Set(parseStoredList(raw))];

export const parseFavoriteToolSlugs = (raw: string | null | undefined, knownSlugs: readonly string[]) =>
  parseStoredFavoriteToolSlugs(raw).filter((slug) => knownSlugs.includes(slug));

export const toggleFavoriteToolSlug = (slugs: readonly string[], slug: string) =>
  slugs.includes(slug) ? slugs.filter((other) => other !== slug) : [...slugs, slug];

/** Starts from the stored list, so that another document's changes survive. */
function toggleFavorite(slug: string) {
  const stored = parseStoredFavoriteToolSlugs(deviceStorage.read(FAVORITE_TOOLS_STORAGE_KEY));
  writeStoredText(FAVORITE_TOOLS_STORAGE_KEY, JSON.stringify(toggleFavoriteToolSlug(stored, slug)));
}

const FavoritesContext = createContext<Favorites | null>(null);

export function FavoriteToolsProvider({children}: {children: ReactNode}) {
  const raw = useStoredText(FAVORITE_TOOLS_STORAGE_KEY);
  const favorites = useMemo(
    () => ({favoriteSlugs: parseFavoriteToolSlugs(raw, catalogueSlugs), isReady: raw !== undefined, toggleFavorite}),
    [raw],
  );
  return <FavoritesContext value={favorites}>{children}</FavoritesContext>;
}

export function useFavoriteTools() {
  const favorites = useContext(FavoritesContext);
  if (!favorites) throw new Error('useFavoriteTools must be used within FavoriteToolsProvider');
  return favorites;
}
