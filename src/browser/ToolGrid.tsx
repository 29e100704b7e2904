import type {Ref} from 'react';
import texts from '#texts/browser';
import {fillText} from '../lib/fill-text.ts';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {ToolBentoCard} from './ToolBentoCard.tsx';
import {findToolSearchTarget, type ToolSearchExtras} from './tool-search.ts';
import './tool-lists.css';

type Props = {
  tools: readonly ToolEntry[];
  className?: string;
  /** With a query, a card opens the place that the query names. */
  query?: string;
  searchExtras?: ToolSearchExtras;
  ref?: Ref<HTMLDivElement>;
};

export function ToolGrid({tools, className = '', query = '', searchExtras = {}, ref}: Props) {
  return (
    <div ref={ref} className={`tool-card-grid ${className}`.trim()}>
      {tools.map((tool) => {
        const match = findToolSearchTarget(query, searchExtras[tool.slug]);
        const description = match && fillText(texts.openDirectly, {label: match.label});
        return <ToolBentoCard key={tool.slug} tool={tool} href={match?.href} description={description} />;
      })}
    </div>
  );
}
