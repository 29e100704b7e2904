import type {ReactNode} from 'react';
import './scroll-region.css';

type Props = {label: string; className?: string; children: ReactNode};

/** A part of a result card that scrolls by itself, also by keyboard. */
export const ScrollRegion = ({label, className = '', children}: Props) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: Safari's arrow keys scroll only what can take the focus
  <section className={`scroll-region ${className}`.trim()} aria-label={label} tabIndex={0}>
    {children}
  </section>
);
