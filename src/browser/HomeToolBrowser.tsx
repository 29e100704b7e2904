import {Search, X} from 'lucide-react';
import {useId, useMemo, useRef} from 'react';
import texts from '#texts/browser';
import {fillText} from '../lib/fill-text.ts';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {useToolListView} from '../shell/list-memory.tsx';
import {useRecentTools} from '../shell/recent-tools.ts';
import {pickTools} from './pick-tools.ts';
import {ToolGrid} from './ToolGrid.tsx';
import {matchesToolSearch, type ToolSearchExtras} from './tool-search.ts';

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

function statusOf(count: number) {
  if (count === 0) return texts.foundNone;
  return fillText(count === 1 ? texts.foundOne : texts.foundMany, {n: count});
}

/** The home page's list: what the search finds, else the tools used last, else a fixed choice. */
export function HomeToolBrowser({tools, searchExtras}: {tools: readonly ToolEntry[]; searchExtras?: ToolSearchExtras}) {
  const [query, setQuery] = useToolListView(searchExtras !== undefined);
  const recentSlugs = useRecentTools();
  const searchKey = query.trim().toLowerCase();

  const recent = useMemo(() => pickTools(tools, recentSlugs), [tools, recentSlugs]);
  const {heading, listed} = useMemo(() => {
    if (searchKey) {
      const found = tools.filter((tool) => matchesToolSearch(tool, searchKey, searchExtras?.[tool.slug]));
      return {heading: texts.results, listed: found};
    }
    if (recent.length) return {heading: texts.recent, listed: recent};
    return {heading: texts.featured, listed: pickTools(tools, FEATURED_TOOL_SLUGS)};
  }, [searchKey, recent, tools, searchExtras]);

  return (
    <>
      <HomeSearch query={query} onChange={setQuery} />
      <section className="home-tools">
        <div className="home-section-heading">
          <h2>{heading}</h2>
          <span aria-hidden="true">{listed.length}</span>
        </div>
        <p className="sr-only" role="status">
          {searchKey && statusOf(listed.length)}
        </p>
        {listed.length ? (
          <ToolGrid className="quick-tools" tools={listed} query={searchKey} searchExtras={searchExtras} />
        ) : (
          <div className="app-empty app-empty-compact">
            <Search size={24} />
            <p>{texts.noMatch}</p>
          </div>
        )}
      </section>
    </>
  );
}

function HomeSearch({query, onChange}: {query: string; onChange: (query: string) => void}) {
  const input = useRef<HTMLInputElement>(null);
  const inputId = useId();
  const clear = () => {
    onChange('');
    input.current?.focus();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: the oldest supported browsers don't know the search element
    <div role="search" className="app-search home-search" aria-label={texts.searchRegion}>
      <label htmlFor={inputId} aria-hidden="true">
        <Search size={18} />
      </label>
      <input
        id={inputId}
        ref={input}
        data-tool-search
        aria-label={texts.searchLabel}
        placeholder={texts.searchPlaceholder}
        value={query}
        onChange={(event) => onChange(event.target.value)}
      />
      {query && (
        <button type="button" aria-label={texts.clearSearch} onClick={clear}>
          <X size={17} />
        </button>
      )}
    </div>
  );
}
