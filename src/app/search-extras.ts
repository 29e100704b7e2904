/**
 * What the tools add for the search: everyday words, and the places that a tool's room offers in its `search.ts`. All of
 * it runs when the app is built, so that the lists get the outcome without the texts, code and tables it was made from.
 */
import {searchWordsOf} from '../browser/search-words/search-words.ts';
import type {ToolSearchExtra, ToolSearchExtras} from '../browser/tool-search.ts';
import {tools} from '../shell/catalogue/catalogue.ts';

type Places = Exclude<ToolSearchExtra, string>;

const files = import.meta.glob<Places>('../tools/*/search.ts', {eager: true, import: 'default'});

function extraOf(slug: string): ToolSearchExtra {
  const places = files[`../tools/${slug}/search.ts`];
  const words = searchWordsOf(slug);
  return places ? {...places, words} : words;
}

export const searchExtras: ToolSearchExtras = Object.fromEntries(tools.map(({slug}) => [slug, extraOf(slug)]));
