/** What the two panels have in common. */
import {type ReactNode, useEffect, useRef} from 'react';
import {Disclosure} from '../../../ui/Disclosure.tsx';
import type {ConverterChange, ConverterState} from './converter-state.ts';

export type PanelProps = {state: ConverterState; onEdit: (change: ConverterChange) => void};

export const PanelHeading = ({icon, title, description}: {icon: ReactNode; title: string; description: string}) => (
  <header className="converter-heading">
    {icon}
    <h2>{title}</h2>
    <p className="field-help">{description}</p>
  </header>
);

type FoldProps = {summary: string; isNeeded?: boolean; children: ReactNode};

/** Closed whenever it is shown anew. It opens by itself once its content is needed, and only the user closes it. */
export function Fold({summary, isNeeded, children}: FoldProps) {
  const details = useRef<HTMLDetailsElement>(null);
  useEffect(() => {
    if (isNeeded && details.current) details.current.open = true;
  }, [isNeeded]);
  return (
    <Disclosure ref={details} summary={summary}>
      {children}
    </Disclosure>
  );
}
