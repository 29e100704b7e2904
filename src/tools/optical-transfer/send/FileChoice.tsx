/*
 * Offers the ways to give the sender a file and passes each one on through onFile. A file picked
 * in the box and the built-in sample take the same path, so the caller checks and prepares both
 * alike. Nothing is stored here: preparing and error come from the parent. While preparing is set,
 * the input and the sample button are disabled, so no second file can start; the back button stays
 * usable.
 */
import {FileUp} from 'lucide-react';
import type {ChangeEvent} from 'react';
import texts from '#texts/tools/optical-transfer';
import {takeChosenFiles} from '../../../files/chosen-files.ts';
import {formatBytes} from '../../../files/file-sizes.ts';
import {MAX_OPTICAL_FILE_BYTES} from '../../../files/optical/envelope.ts';
import {fillText} from '../../../lib/fill-text.ts';
import {Button, buttonClass} from '../../../ui/Button.tsx';
import {useKeptFocus} from '../../../ui/use-kept-focus.ts';
import {OpticalHeading, OpticalNotice} from '../pieces.tsx';
import {edition} from './edition.ts';

type PickerProps = {preparing: boolean; onFile: (file: File) => void};
type Props = PickerProps & {error: string; onBack: () => void};

/**
 * Builds a real File on each click, so the sample goes through the same size check and reading as
 * a file from the disk.
 */
const sampleFile = () => new File([edition.sample.content], edition.sample.name, {type: 'text/plain'});

export function FileChoice({preparing, error, onFile, onBack}: Props) {
  // The flag disables the very control that the user has just used, and a disabled control can't
  // keep the keyboard focus; so the hook gets both the flag and the whole section.
  const area = useKeptFocus(preparing);
  return (
    <section ref={area} className="tool-form optical-section">
      <OpticalHeading title={texts.choice.heading}>
        <p>{texts.choice.introduction}</p>
      </OpticalHeading>
      <Picker preparing={preparing} onFile={onFile} />
      <Button variant="secondary" disabled={preparing} onClick={() => onFile(sampleFile())}>
        {texts.choice.sample}
      </Button>
      <p className="sr-only" role="status">
        {preparing && texts.choice.preparingStatus}
      </p>
      {error && <OpticalNotice error>{error}</OpticalNotice>}
      <Button variant="outline" onClick={onBack}>
        {texts.choice.back}
      </Button>
    </section>
  );
}

/** The input lies unseen over the whole box, so that a file can also be dropped on it. */
function Picker({preparing, onFile}: PickerProps) {
  const take = ({target}: ChangeEvent<HTMLInputElement>) => {
    const [file] = takeChosenFiles(target);
    // The list is empty when there is no file to take; then the parent hears nothing and its state
    // stays as it was.
    if (file) onFile(file);
  };
  return (
    <label className="file-picker optical-file-picker">
      <FileUp size={28} />
      <strong id={edition.captionId} className={buttonClass({variant: 'secondary'})}>
        {preparing ? texts.choice.preparing : texts.choice.choose}
      </strong>
      <small id={edition.limitId} className="file-picker-hint">
        {fillText(texts.choice.limit, {limit: formatBytes(MAX_OPTICAL_FILE_BYTES)})}
      </small>
      <input
        type="file"
        title=""
        aria-label={edition.captionId ? undefined : texts.choice.choose}
        aria-labelledby={edition.captionId}
        aria-describedby={edition.limitId}
        disabled={preparing}
        onChange={take}
      />
    </label>
  );
}
