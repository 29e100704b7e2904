/** The screen of the cropper and the resizer: picker, the tool's own settings, the button, the result. */

import type {ReactNode} from 'react';
import texts from '#texts/forms/image-form';
import {FilePicker} from '../../files/FilePicker.tsx';
import {formatBytes} from '../../files/file-sizes.ts';
import {outputFormats} from '../../files/output-formats.ts';
import type {Size} from '../../lib/canvas.ts';
import {ChoiceSelect} from '../../ui/fields.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {useRevealed} from '../../ui/use-revealed.ts';
import {formatSize} from './picture.ts';
import {formatChoices, ImageForm, ImageOutputActions, RunButton} from './pieces.tsx';
import type {ImageEditor} from './use-image-editor.ts';

/**
 * The form keeps no state of its own: what changes comes from the editor, the rest is passed in by
 * the tool.
 */
type Props = {
  /**
   * Files go back through its `pick`, which drops the old source first, so the picker loses its
   * file name until the new image has loaded.
   */
  editor: ImageEditor;
  /** What the result will measure. */
  size: Size;
  /**
   * On the button unless `processing` is set. Reading a picked image doesn't set it, because
   * `pick` starts its work with `isProcessing` false.
   */
  runLabel: string;
  busyLabel: string;
  /**
   * The alt text of the result image.
   */
  previewLabel: string;
  /**
   * Can't be pressed before an image has loaded or while one is being encoded, as the button is
   * disabled then.
   */
  onRun: () => void;
  children: ReactNode;
};

/**
 * `size` gives both the preview's dimensions and the summary line; neither is read from the
 * encoded blob. A caller that changes it has to discard the output as well, or the old picture is
 * shown with the new measures.
 */
export function ImageEditorForm({editor, size, runLabel, busyLabel, previewLabel, onRun, children}: Props) {
  const {source, output, processing} = editor;
  // The section that takes this ref exists only while there is an output, but the hook must run on
  // every render, so it stands outside that condition.
  const result = useRevealed(output);
  return (
    <ImageForm>
      <FilePicker
        accept={Object.keys(outputFormats).join()}
        prompt={source?.file.name || texts.prompt}
        hint={texts.hint}
        buttonLabel={texts.choose}
        disabled={processing}
        compact={!!source}
        onFiles={editor.pick}
      />
      {children}
      <ToolErrorNotice message={editor.error} />
      <RunButton isNext={!output} disabled={!source || processing} onClick={onRun}>
        {processing ? busyLabel : runLabel}
      </RunButton>
      {output && (
        <section ref={result} className="result-card result-image">
          <img src={output.url} alt={previewLabel} width={size.width} height={size.height} />
          <p className="image-summary" role="status">
            <strong>{`${formatSize(size)} · ${output.formatLabel}`}</strong>{' '}
            <span>{formatBytes(output.blob.size)}</span>
          </p>
          <ImageOutputActions output={output} format={editor.format} />
        </section>
      )}
      <LocalProcessingNote note={texts.processedLocally} />
    </ImageForm>
  );
}

/**
 * Choosing a format discards the result. A shown result was therefore asked for in
 * `editor.format`, and a different blob type means that the device wrote another one. Loading a
 * file also moves the choice: a PNG selects `image/png`.
 */
export const FormatSelect = ({id, editor}: {id: string; editor: ImageEditor}) => (
  <ChoiceSelect
    id={id}
    label={texts.format}
    choices={formatChoices}
    value={editor.format}
    onChange={editor.chooseFormat}
  />
);
