import {useRevealed} from '../../ui/use-revealed.ts';

/** Comes into view by itself, since a phone's keyboard leaves little of the screen. */
export function ErrorLine({message}: {message: string}) {
  const line = useRevealed<HTMLParagraphElement>(message);
  return (
    <p ref={line} className="error-notice vok-error" role="alert">
      {message}
    </p>
  );
}
