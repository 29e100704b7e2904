import {Link2} from 'lucide-react';
import {type SyntheticEvent, useId, useState} from 'react';
import roomTexts from '#texts/tools/burn-after-reading';
import {errorCode} from '../../lib/error-code.ts';
import {Button} from '../../ui/Button.tsx';
import {TextAreaField} from '../../ui/fields.tsx';
import {RevealedAlert} from '../../ui/RevealedAlert.tsx';
import {useKeptFocus} from '../../ui/use-kept-focus.ts';
import {useOperation} from '../../ui/use-operation.ts';
import {
  createNativeOneTimeSecret,
  encodeNote,
  isValidNote,
  ONE_TIME_SECRET_MAX_BYTES,
  type OneTimeSecretLink,
} from './one-time-secret.ts';

const texts = roomTexts.composer;

const failures = new Map([
  ['INVALID_NOTE_LENGTH', texts.invalid],
  ['RATE_LIMITED', texts.rate],
  ['SERVICE_UNAVAILABLE', texts.service],
  ['NETWORK_ERROR', texts.network],
]);

/** After a failure the note stays for another try. */
export function NoteForm({onCreated}: {onCreated: (link: OneTimeSecretLink) => void}) {
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const {isBusy, run} = useOperation();
  const panel = useKeptFocus(isBusy);

  const edit = (typed: string) => {
    setText(typed);
    setError('');
  };
  const create = (event: SyntheticEvent) => {
    event.preventDefault();
    if (!isValidNote(text)) return;
    run(async (signal) => {
      setError('');
      try {
        const link = await createNativeOneTimeSecret(text);
        if (!signal.aborted) onCreated(link);
      } catch (failure) {
        setError(failures.get(errorCode(failure)) ?? texts.createFailed);
      }
    });
  };

  return (
    <form onSubmit={create}>
      <div ref={panel} className="vok-panel">
        <p className="vok-hint">{texts.instructions}</p>
        <NoteField text={text} readOnly={isBusy} onChange={edit} />
        {error && <RevealedAlert className="error-notice vok-error" text={error} />}
        <Button type="submit" disabled={isBusy || !isValidNote(text)}>
          <Link2 size={18} />
          {isBusy ? texts.creating : texts.create}
        </Button>
      </div>
    </form>
  );
}

function NoteField({text, readOnly, onChange}: {text: string; readOnly: boolean; onChange: (text: string) => void}) {
  const id = useId();
  const bytes = encodeNote(text).length;
  const isTooLong = bytes > ONE_TIME_SECRET_MAX_BYTES;
  return (
    <div className="field">
      <TextAreaField
        id={id}
        label={texts.message}
        placeholder={texts.placeholder}
        rows={6}
        value={text}
        readOnly={readOnly}
        autoCorrect="off"
        aria-describedby={`${id}-counter`}
        aria-invalid={isTooLong}
        onChange={onChange}
      />
      <p id={`${id}-counter`} className="field-help vok-counter" data-too-long={isTooLong}>
        {bytes} / {ONE_TIME_SECRET_MAX_BYTES} {texts.bytes}
        {isTooLong && ` · ${texts.tooLong}`}
      </p>
    </div>
  );
}
