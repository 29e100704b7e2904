import type {ReactNode} from 'react';

type Props = {className: string; isAnnounced?: boolean; children?: ReactNode};

/**
 * Holds a result and has it read out. Keep it in the form while there is none, when it takes no room: screen readers
 * pass over a live region that arrives together with its content.
 */
export const LiveResult = ({className, isAnnounced = true, children}: Props) => (
  <section className={children ? className : 'result-awaited'} aria-live={isAnnounced ? 'polite' : undefined}>
    {children}
  </section>
);
