import texts from '#texts/browser/search-words';

/** The everyday words for a tool, and below them those that say nothing about any. */
export const searchWordsOf = (slug: string) => `${texts.tools[slug as keyof typeof texts.tools]}\n${texts.fillers}`;
