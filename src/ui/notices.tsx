import texts from '#texts/lib';

/** Announced at once; nothing is drawn for an empty message. */
export const ToolErrorNotice = ({message}: {message: string}) =>
  message && (
    <p className="error-notice" role="alert">
      {message}
    </p>
  );

/** The last line of a form: what happens to the user's data. */
export const LocalProcessingNote = ({note = texts.processedLocally}: {note?: string}) => (
  <p className="local-note">{note}</p>
);
