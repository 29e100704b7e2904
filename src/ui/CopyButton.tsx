import texts from '#texts/lib';
import {Button} from './Button.tsx';
import {onFirstTap} from './double-tap.ts';
import type {useCopy} from './use-copy.ts';

type Props = {
  /** A function where the text is long, and so made only when it is asked for. */
  text: string | (() => string);
  /** Tells the buttons of one form apart. */
  copyKey: string;
  /** What `useCopy` gives; the buttons of one form share it, so that only the last one reads "copied". */
  clipboard: ReturnType<typeof useCopy>;
  label?: string;
  copiedLabel?: string;
  /** The id of what tells it from the other copy buttons of the form: a heading, a label or the value. */
  describedBy?: string;
  /** False where it stands among full-size buttons. */
  small?: boolean;
};

export function CopyButton({
  text,
  copyKey,
  clipboard,
  label = texts.copy,
  copiedLabel = texts.copied,
  describedBy,
  small = true,
}: Props) {
  const isCopied = clipboard.isCopied(copyKey);
  // After a failure the button simply doesn't say "copied".
  const copy = () => clipboard.copy(typeof text === 'string' ? text : text(), copyKey).catch(() => {});
  return (
    <Button
      variant="secondary"
      small={small}
      data-copied={isCopied}
      aria-live="off"
      aria-describedby={describedBy}
      onClick={onFirstTap(copy)}
    >
      {isCopied ? copiedLabel : label}
    </Button>
  );
}
