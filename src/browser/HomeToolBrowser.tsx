import {useMemo} from 'react';
import texts from '#texts/browser';
import {fillText} from '../lib/fill-text.ts';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {useToolListView} from '../shell/list-memory.tsx';
import {useRecentTools} from '../shell/recent-tools.ts';
import {NoMatch} from './NoMatch.tsx';
import {pickTools} from './pick-tools.ts';
import {ToolGrid} from './ToolGrid.tsx';
import {ToolSearchField} from './ToolSearchField.tsx';
import {findTools, type ToolSearchExtras} from './tool-search.ts';

const FEATURED_TOOL_SLUGS = [
  'image-privacy',
  'image-compress',
  'unit-converter',
  '2fa-authenticator',
  'qr-code',
  'json-formatter',
  'base64',
  'timestamp',
  'uuid-gen',
];

function statusOf(count: number, canTell: boolean) {
  if (count === 0) return canTell ? texts.foundNone : texts.loading;
  return fillText(count === 1 ? texts.foundOne : texts.foundMany, {n: count});
}

/** The home page's list: what the search finds, else the tools used last, else a fixed choice. */
export function HomeToolBrowser({tools, searchExtras}: {tools: readonly ToolEntry[]; searchExtras?: ToolSearchExtras}) {
  const canTell = searchExtras !== undefined;
  const [query, setQuery] = useToolListView((saved) => canTell || !saved);
  const recentSlugs = useRecentTools();
  const searchKey = query.trim().toLowerCase();

  const recent = useMemo(() => pickTools(tools, recentSlugs), [tools, recentSlugs]);
  const {heading, listed} = useMemo(() => {
    if (searchKey) return {heading: texts.results, listed: findTools(tools, searchKey, searchExtras)};
    if (recent.length) return {heading: texts.recent, listed: recent};
    return {heading: texts.featured, listed: pickTools(tools, FEATURED_TOOL_SLUGS)};
  }, [searchKey, recent, tools, searchExtras]);

  return (
    <>
      <ToolSearchField className="home-search" query={query} onChange={setQuery} />
      <section className="home-tools">
        <div className="home-section-heading">
          <h2>{heading}</h2>
          <span aria-hidden="true">{listed.length}</span>
        </div>
        <p className="sr-only" role="status">
          {searchKey && statusOf(listed.length, canTell)}
        </p>
        {listed.length ? (
          <ToolGrid className="quick-tools" tools={listed} query={searchKey} searchExtras={searchExtras} />
        ) : (
          <NoMatch className="app-empty-compact" canTell={canTell} />
        )}
      </section>
    </>
  );
}
