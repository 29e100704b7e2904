import type {ReactNode} from 'react';
import texts from '#texts/lib';
import {reloadPage} from '../lib/fresh-document.ts';
import {Button} from './Button.tsx';
import {onFirstTap} from './double-tap.ts';

/** Announced at once; nothing is drawn for an empty message. The way out, if there is one, stands below. */
export const ToolErrorNotice = ({message, children}: {message: string; children?: ReactNode}) =>
  message && (
    <>
      <p className="error-notice" role="alert">
        {message}
      </p>
      {children}
      {message === texts.library.failed && (
        <Button variant="secondary" onClick={onFirstTap(reloadPage)}>
          {texts.library.reload}
        </Button>
      )}
    </>
  );

/** The last line of a form: what happens to the user's data. */
export const LocalProcessingNote = ({note = texts.processedLocally}: {note?: string}) => (
  <p className="local-note">{note}</p>
);
