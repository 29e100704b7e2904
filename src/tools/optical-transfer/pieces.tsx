/** What the sending and the receiving screens share. */
import {type ReactNode, useEffect, useRef} from 'react';
import {formatBytes} from '../../files/file-sizes.ts';

export const OpticalNotice = ({children, error = false}: {children: ReactNode; error?: boolean}) => (
  <p
    className={error ? 'optical-notice optical-notice-error error-notice' : 'optical-notice'}
    role={error ? 'alert' : 'status'}
  >
    {children}
  </p>
);

/**
 * A screen replaces the button that led to it, so its heading takes the focus. The whole screen is brought into view:
 * nobody can scroll while holding one device in front of another.
 */
export function OpticalHeading({title, children}: {title: string; children: ReactNode}) {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    heading.current?.closest('.optical-section')?.scrollIntoView({block: 'nearest'});
    heading.current?.focus();
  }, []);
  return (
    <header className="optical-heading">
      <h2 ref={heading} tabIndex={-1}>
        {title}
      </h2>
      {children}
    </header>
  );
}

/** The name is kept apart, or one that is written from right to left would take the size along. */
export const FileLine = ({name, size}: {name: string; size: number}) => (
  <p className="optical-file-line" title={name}>
    <bdi>{name}</bdi> · <span>{formatBytes(size)}</span>
  </p>
);
