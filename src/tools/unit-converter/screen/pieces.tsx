/** What the two panels have in common. */
import {ChevronRight} from 'lucide-react';
import type {ReactNode} from 'react';
import type {ConverterChange, ConverterState} from './converter-state.ts';

export type PanelProps = {state: ConverterState; onEdit: (change: ConverterChange) => void};

export const PanelHeading = ({icon, title, description}: {icon: ReactNode; title: string; description: string}) => (
  <header className="converter-heading">
    {icon}
    <h2>{title}</h2>
    <p className="field-help">{description}</p>
  </header>
);

/** Closed whenever it is shown anew. */
export const Fold = ({summary, children}: {summary: string; children: ReactNode}) => (
  <details className="disclosure">
    <summary>
      <ChevronRight size={16} />
      {summary}
    </summary>
    {children}
  </details>
);
