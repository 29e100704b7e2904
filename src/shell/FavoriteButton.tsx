import {Star} from 'lucide-react';
import texts from '#texts/shell';
import {isRepeatedTap} from '../lib/repeated-tap.ts';
import {useFavoriteTools} from './favorites.tsx';

type Props = {
  slug: string;
  className?: string;
  /** The id of the tool's name, where other stars stand beside this one. */
  describedBy?: string;
};

/** The star that keeps a tool among the favourites. */
export function FavoriteButton({slug, className = '', describedBy}: Props) {
  const {favoriteSlugs, isReady, toggleFavorite} = useFavoriteTools();
  const isFavorite = favoriteSlugs.includes(slug);
  const label = isFavorite ? texts.removeFavorite : texts.addFavorite;
  return (
    <button
      type="button"
      className={`favorite-button ${className}`.trim()}
      aria-label={label}
      aria-describedby={describedBy}
      title={label}
      aria-pressed={isFavorite}
      disabled={!isReady}
      // Among the favourites the next card moves up under the finger, and a double tap would remove it too.
      onClick={(event) => isRepeatedTap(event) || toggleFavorite(slug)}
    >
      <Star size={18} fill={isFavorite ? 'currentColor' : 'none'} />
      <span>{label}</span>
    </button>
  );
}
