/** Lets the user name a result. The extension is not theirs to change: it tells what the bytes are. */
import {useId, useState} from 'react';
import texts from '#texts/files';
import {selectedOnPress} from '../ui/selected-on-press.ts';
import {proposedFileName, resolveOutputFileName, withoutExtension} from './file-names.ts';
import type {FileOutput} from './file-output.ts';

/**
 * `text` is what stands in the field, without the extension, and may be refused; `tidy` puts the
 * accepted form in its place.
 */
type NameDraft = {text: string; extension: string; isValid: boolean; edit: (text: string) => void; tidy: () => void};

/** The name under which a result leaves, undefined while the typed one is refused. A new result brings its own. */
export function useOutputName(output: FileOutput | undefined, rename: boolean): {name?: string; draft?: NameDraft} {
  // The input is kept with the blob it was typed for. A new result has another blob, so the old
  // name lapses without being reset.
  const [edited, setEdited] = useState<{blob: Blob; input: string}>();
  if (!output) return {};
  const proposed = proposedFileName(output.filename);
  const base = withoutExtension(proposed);
  // Relies on `base` being the beginning of `proposed`: if "photo.jpg" gives "photo", ".jpg" is
  // left.
  const extension = proposed.slice(base.length);
  // Without a draft no field is shown, and the result leaves under the proposed name.
  if (!rename || !extension) return {name: proposed};

  const text = edited?.blob === output.blob ? edited.input : base;
  // Undefined blocks the buttons of the output panel until the text is accepted.
  const name = resolveOutputFileName(text, extension);
  const edit = (input: string) => setEdited({blob: output.blob, input});
  // A refused text stays as typed, so that it can be corrected.
  const tidy = () => name && edit(withoutExtension(name));
  return {name, draft: {text, extension, isValid: name !== undefined, edit, tidy}};
}

/**
 * Tidies on leaving the field and not at each key, which would change the text under the cursor.
 * The error's id is referred to only while the error is shown.
 */
export function OutputNameField({draft, disabled}: {draft: NameDraft; disabled: boolean}) {
  const id = useId();
  const {text, extension, isValid, edit, tidy} = draft;
  return (
    <div className="field">
      <label className="field-label" htmlFor={id}>
        {texts.rename.name}
      </label>
      <div className="output-name">
        <input
          id={id}
          className="field-input"
          autoComplete="off"
          spellCheck={false}
          aria-invalid={!isValid}
          aria-describedby={isValid ? `${id}-extension` : `${id}-extension ${id}-error`}
          disabled={disabled}
          value={text}
          onChange={(event) => edit(event.target.value)}
          onBlur={tidy}
          {...selectedOnPress}
        />
        <span id={`${id}-extension`}>{extension}</span>
      </div>
      {!isValid && (
        <p id={`${id}-error`} className="field-help output-name-error" aria-live="polite">
          {texts.rename.invalid}
        </p>
      )}
    </div>
  );
}
