import {useRevealed} from './use-revealed.ts';

/** Comes into view by itself: its place may be far from the button that caused it. Nothing is drawn for an empty text. */
export function RevealedAlert({className, text}: {className: string; text: string}) {
  return text && <ShownAlert className={className} text={text} />;
}

const ShownAlert = ({className, text}: {className: string; text: string}) => (
  <p ref={useRevealed<HTMLParagraphElement>(text)} className={className} role="alert">
    {text}
  </p>
);
