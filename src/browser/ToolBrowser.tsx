import {Search, X} from 'lucide-react';
import {useMemo} from 'react';
import texts from '#texts/browser';
import {fillText} from '../lib/fill-text.ts';
import {type CategoryKey, categories, type ToolEntry} from '../shell/catalogue/catalogue.ts';
import {useToolListView} from '../shell/list-memory.tsx';
import {ToolGrid} from './ToolGrid.tsx';
import {matchesToolSearch, type ToolSearchExtras} from './tool-search.ts';

/** Every tool under its category, narrowed by the search. */
export function ToolBrowser({tools, searchExtras}: {tools: readonly ToolEntry[]; searchExtras?: ToolSearchExtras}) {
  const [query, setQuery] = useToolListView(searchExtras !== undefined);
  const listed = useMemo(
    () => tools.filter((tool) => matchesToolSearch(tool, query, searchExtras?.[tool.slug])),
    [query, tools, searchExtras],
  );
  const sections = (Object.keys(categories) as CategoryKey[])
    .map((key) => ({key, name: categories[key].name, tools: listed.filter(({category}) => category === key)}))
    .filter((section) => section.tools.length);

  return (
    <>
      <label className="app-search">
        <Search size={18} />
        <input
          data-tool-search
          aria-label={texts.searchLabel}
          placeholder={texts.searchPlaceholder}
          value={query}
          onChange={(event) => setQuery(event.target.value)}
        />
        {query && (
          <button type="button" aria-label={texts.clearSearch} onClick={() => setQuery('')}>
            <X size={17} />
          </button>
        )}
      </label>
      <p className="sr-only" aria-live="polite">
        {fillText(texts.toolsCount, {n: listed.length})}
      </p>
      {sections.map((section) => (
        <section key={section.key} className="tool-section">
          <div className="tool-section-heading">
            <h2>{section.name}</h2>
            <span>{section.tools.length}</span>
          </div>
          <ToolGrid tools={section.tools} query={query} searchExtras={searchExtras} />
        </section>
      ))}
      {!listed.length && (
        <div className="app-empty">
          <Search size={24} />
          <p>{texts.noMatch}</p>
        </div>
      )}
    </>
  );
}
