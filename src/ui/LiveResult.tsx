import type {ReactNode} from 'react';

/**
 * Holds a result and has it read out. Keep it in the form while there is none, when it takes no room: screen readers
 * pass over a live region that arrives together with its content.
 */
export const LiveResult = ({className, children}: {className: string; children?: ReactNode}) => (
  <section className={children ? className : 'result-awaited'} aria-live="polite">
    {children}
  </section>
);
