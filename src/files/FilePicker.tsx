/** Takes files from the system's chooser or a drop, and hands them on unchecked: each tool has its own limits. */

import {type DragEvent, useId, useRef, useState} from 'react';
import {Button} from '../ui/Button.tsx';
import {useKeptFocus} from '../ui/use-kept-focus.ts';
import {takeChosenFiles} from './chosen-files.ts';

export type FilePickerProps = {
  /** Filters the chooser only; anything can be dropped. */
  accept: string;
  prompt: string;
  hint: string;
  buttonLabel: string;
  /** Binds the chooser only; a drop can always bring several files. */
  multiple?: boolean;
  disabled?: boolean;
  /** One row, to stand beside what was already chosen. */
  compact?: boolean;
  onFiles: (files: File[]) => void;
};

export function FilePicker(props: FilePickerProps) {
  const {accept, prompt, hint, buttonLabel, multiple, disabled = false, compact = false, onFiles} = props;
  const id = useId();
  const input = useRef<HTMLInputElement>(null);
  const zone = useKeptFocus(disabled);
  const [isDragging, setIsDragging] = useState(false);

  const deliver = (files: File[]) => {
    if (files.length > 0 && !disabled) onFiles(files);
  };
  // Left to itself the browser would open a dropped file in place of the app, so a disabled picker takes drops too.
  const drag = (event: DragEvent, isOver: boolean) => {
    event.preventDefault();
    setIsDragging(isOver);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the button inside does the same without a pointer.
    <div
      ref={zone}
      className="file-picker"
      data-compact={compact}
      data-dragging={isDragging && !disabled}
      onDragEnter={(event) => drag(event, true)}
      onDragOver={(event) => drag(event, true)}
      onDragLeave={(event) => drag(event, event.currentTarget.contains(event.relatedTarget as Node | null))}
      onDrop={(event) => {
        drag(event, false);
        deliver([...event.dataTransfer.files]);
      }}
    >
      <p className="file-picker-prompt">{prompt}</p>
      <p id={`${id}-hint`} className={compact ? 'sr-only' : 'file-picker-hint'}>
        {hint}
      </p>
      <Button
        variant="secondary"
        aria-describedby={`${id}-hint`}
        disabled={disabled}
        onClick={() => input.current!.click()}
      >
        {buttonLabel}
      </Button>
      <input
        ref={input}
        id={id}
        type="file"
        hidden
        accept={accept}
        multiple={multiple}
        disabled={disabled}
        onChange={(event) => deliver(takeChosenFiles(event.target))}
      />
    </div>
  );
}
