/** The texts of the frame around every screen. `description` describes the app where a page has no description of its own. */
const texts = {
  description: 'Everyday offline tools for files, plus QR messages that open only once.',
  brandLabel: 'Quorvane home',
  navigationLabel: 'Main navigation',
  tabs: {
    home: 'Home',
    tools: 'Tools',
    favorites: 'Favorites',
    settings: 'Settings',
  },
  addFavorite: 'Add to favorites',
  removeFavorite: 'Remove from favorites',
  back: 'Back to the page that opened this tool',
  shareTool: 'Share tool',
  shareThisTool: 'Share this tool',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Copy this tool link manually',
  errorTitle: 'Something went wrong',
  errorMessage: 'The page failed to load. Please try again.',
  retry: 'Try again',
};

export type Texts = typeof texts;
export default texts;
