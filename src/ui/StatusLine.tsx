import type {ReactNode} from 'react';

type Props = {
  /** Turns a spinner before the text. */
  busy?: boolean;
  /** The work has succeeded. */
  done?: boolean;
  /** Only read out, where the screen already shows what it says. */
  unseen?: boolean;
  children?: ReactNode;
};

/**
 * Tells what is going on. Keep it in the form while there is nothing to tell, when it takes no room: screen readers
 * pass over a live region that arrives together with its content.
 */
export function StatusLine({busy, done, unseen, children}: Props) {
  const look = done ? 'success-notice' : 'status-line';
  return (
    <p className={children && !unseen ? look : 'sr-only'} role="status">
      {busy && children && <span className="spinner" aria-hidden="true" />}
      {children}
    </p>
  );
}
