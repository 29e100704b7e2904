import type {MouseEvent} from 'react';
import texts from '#texts/lib';
import {Button} from './Button.tsx';
import {ToolErrorNotice} from './notices.tsx';
import {StatusLine} from './StatusLine.tsx';
import type {LibraryLoad} from './use-library.ts';

type Props = {
  load: LibraryLoad<unknown>;
  /** The user has asked for something that needs the library. Until then its coming is nothing to talk about. */
  isAwaited: boolean;
  /** What to say when it didn't come, where a reload would cost the user more than the wait. */
  failure?: string;
};

/** Stands in a form where the result will be: says that the library is on its way, or didn't come. */
export function LibraryStatus({load: {library, hasFailed, retry}, isAwaited, failure = texts.library.failed}: Props) {
  const tryAgain = ({currentTarget}: MouseEvent) => {
    retry();
    // The button goes, and the focus would fall back to the page's start. A field would bring up the phone's keyboard.
    currentTarget.closest('.tool-form')?.querySelector('button')?.focus({preventScroll: true});
  };
  return (
    <>
      <StatusLine busy>{isAwaited && !library && !hasFailed && texts.library.loading}</StatusLine>
      {hasFailed && (
        <ToolErrorNotice message={failure}>
          <Button variant="secondary" onClick={tryAgain}>
            {texts.library.retry}
          </Button>
        </ToolErrorNotice>
      )}
    </>
  );
}
