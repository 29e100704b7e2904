import type {ReactNode, Ref} from 'react';

type Props = {ref?: Ref<HTMLElement>; className: string; children?: ReactNode};

/**
 * Holds a result and has it read out. Keep it in the form while there is none, when it takes no room: screen readers
 * pass over a live region that arrives together with its content.
 */
export const LiveResult = ({ref, className, children}: Props) => (
  <section ref={ref} className={children ? className : 'result-awaited'} aria-live="polite">
    {children}
  </section>
);
