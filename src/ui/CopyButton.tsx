import texts from '#texts/lib';
import {Button} from './Button.tsx';
import {onFirstTap} from './double-tap.ts';
import type {useCopy} from './use-copy.ts';

type Props = {
  text: string;
  /** Tells the buttons of one form apart. */
  copyKey: string;
  /** What `useCopy` gives; the buttons of one form share it, so that only the last one reads "copied". */
  clipboard: ReturnType<typeof useCopy>;
  label?: string;
  copiedLabel?: string;
  /** False where it stands among full-size buttons. */
  small?: boolean;
};

export function CopyButton({
  text,
  copyKey,
  clipboard,
  label = texts.copy,
  copiedLabel = texts.copied,
  small = true,
}: Props) {
  const isCopied = clipboard.isCopied(copyKey);
  return (
    <Button
      variant="secondary"
      small={small}
      data-copied={isCopied}
      aria-live="off"
      onClick={onFirstTap(() => clipboard.copy(text, copyKey).catch(() => {}))} // the button then simply doesn't say "copied"
    >
      {isCopied ? copiedLabel : label}
    </Button>
  );
}
