/**
 * On its own page the PDF is made when it is first saved, shared or sent. For images from another app or tool a
 * button makes it, so that it can be looked at and named before it leaves.
 */
import fileTexts from '#texts/files';
import texts from '#texts/tools/image-to-pdf';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {FilePicker} from '../../files/FilePicker.tsx';
import {PDF_TYPE} from '../../files/pdf/pdf.ts';
import {SharedImagePicker} from '../../files/SharedImagePicker.tsx';
import {useSharedImagesMode} from '../../files/use-shared-images.ts';
import {OrderedFileList} from '../../forms/file-list/OrderedFileList.tsx';
import {FileTaskOutcome} from '../../forms/file-task/FileTaskOutcome.tsx';
import {Button} from '../../ui/Button.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useKeptFocus} from '../../ui/use-kept-focus.ts';
import {FILENAME} from './build-images-pdf.ts';
import {PageSettingsFields} from './PageSettingsFields.tsx';
import {useImagesPdf} from './use-images-pdf.ts';

const ACCEPT = 'image/jpeg,image/png,image/webp,image/heic,image/heif';

/** The list starts with `preparedFile`; a later change of it is not followed. */
export function ImageToPdfForm({preparedFile}: {preparedFile?: File}) {
  const sharedMode = useSharedImagesMode() || preparedFile !== undefined;
  const {task, list, settings, changeSettings, build} = useImagesPdf(preparedFile, sharedMode);
  const {busy, output} = task;
  const form = useKeptFocus(sharedMode && busy, '.file-task-outcome button');
  const isEmpty = list.files.length === 0;
  const picker = {...texts.picker, accept: ACCEPT, multiple: true, disabled: busy, onFiles: list.add};

  return (
    <div ref={form} className="tool-form">
      {preparedFile ? <FilePicker {...picker} /> : <SharedImagePicker tool="image-to-pdf" {...picker} />}
      <OrderedFileList list={list} {...texts.list} disabled={busy} />
      {!isEmpty && <PageSettingsFields settings={settings} disabled={busy} onChange={changeSettings} />}
      <FileTaskOutcome state={task.state}>
        {sharedMode && !output ? (
          <Button disabled={isEmpty || busy} onClick={build}>
            {busy ? texts.creating : texts.create}
          </Button>
        ) : (
          <FileOutputActions
            output={output}
            filename={FILENAME}
            mimeType={PDF_TYPE}
            prepare={sharedMode ? undefined : build}
            disabled={isEmpty || busy}
            saveLabel={fileTexts.savePdf}
            shareLabel={fileTexts.sharePdf}
            rename={sharedMode}
            previewPages={output?.previewPages}
          />
        )}
      </FileTaskOutcome>
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}
