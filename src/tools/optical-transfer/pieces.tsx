/** What the sending and the receiving screens share. */
import {type ReactNode, useEffect, useRef} from 'react';
import {formatBytes} from '../../files/file-sizes.ts';

export const reveal = (element: Element | null) => void element?.scrollIntoView({block: 'nearest'});

/** An error stands below a code or a camera that fills the screen, so it brings itself into view. */
export const OpticalNotice = ({children, error = false}: {children: ReactNode; error?: boolean}) => (
  <p
    ref={error ? reveal : undefined}
    className={error ? 'optical-notice optical-notice-error error-notice' : 'optical-notice local-note'}
    role={error ? 'alert' : 'status'}
  >
    {children}
  </p>
);

/**
 * A screen replaces the button that led to it, so its heading takes the focus. Nobody can scroll while holding one device
 * in front of another: the whole screen is brought into view, and where it doesn't fit, the code or the camera.
 */
export function OpticalHeading({title, children}: {title: string; children: ReactNode}) {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    const screen = heading.current!.closest('.optical-section')!;
    heading.current!.focus();
    reveal(screen);
    reveal(screen.querySelector('.optical-qr-stage, .optical-scanner'));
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
