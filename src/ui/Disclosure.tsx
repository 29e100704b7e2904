import {ChevronRight} from 'lucide-react';
import type {ComponentProps} from 'react';

/** What is seldom needed, folded away under one line. */
export const Disclosure = ({
  summary,
  className = '',
  children,
  ...details
}: ComponentProps<'details'> & {summary: string}) => (
  <details className={`disclosure ${className}`.trim()} {...details}>
    <summary>
      <ChevronRight size={16} />
      {summary}
    </summary>
    {children}
  </details>
);
