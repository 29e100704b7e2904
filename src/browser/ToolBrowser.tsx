import {useMemo} from 'react';
import texts from '#texts/browser';
import {fillText} from '../lib/fill-text.ts';
import {type CategoryKey, categories, type ToolEntry} from '../shell/catalogue/catalogue.ts';
import {useToolListView} from '../shell/list-memory.tsx';
import {NoMatch} from './NoMatch.tsx';
import {ToolGrid} from './ToolGrid.tsx';
import {ToolSearchField} from './ToolSearchField.tsx';
import {findTools, type ToolSearchExtras} from './tool-search.ts';

/** Every tool under its category, narrowed by the search. */
export function ToolBrowser({tools, searchExtras}: {tools: readonly ToolEntry[]; searchExtras?: ToolSearchExtras}) {
  const canTell = searchExtras !== undefined;
  const [query, setQuery] = useToolListView((saved) => canTell || !saved);
  const listed = useMemo(() => findTools(tools, query, searchExtras), [query, tools, searchExtras]);
  const sections = (Object.keys(categories) as CategoryKey[])
    .map((key) => ({key, name: categories[key].name, tools: listed.filter(({category}) => category === key)}))
    .filter((section) => section.tools.length);

  return (
    <>
      <ToolSearchField query={query} onChange={setQuery} />
      <p className="sr-only" aria-live="polite">
        {listed.length || canTell ? fillText(texts.toolsCount, {n: listed.length}) : texts.loading}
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
      {!listed.length && <NoMatch canTell={canTell} />}
    </>
  );
}
