/** There is no button that splits: the first press of Save or Share does, and later ones reuse its archive. */

import texts from '#texts/tools/pdf-split';
import {FileCaption} from '../../files/FileCaption.tsx';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {FilePicker} from '../../files/FilePicker.tsx';
import {formatBytes} from '../../files/file-sizes.ts';
import {PDF_ACCEPT} from '../../files/pdf/pdf.ts';
import {FileTaskOutcome} from '../../forms/file-task/FileTaskOutcome.tsx';
import {fillText} from '../../lib/fill-text.ts';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {SplitMethodFields} from './SplitMethodFields.tsx';
import {archiveName, ZIP_TYPE} from './split-pdf.ts';
import {usePdfSplit} from './use-pdf-split.ts';

export function PdfSplitForm() {
  const {task, source, pick, method, changeMethod, split} = usePdfSplit();
  return (
    <div className="tool-form">
      <FilePicker {...texts.picker} accept={PDF_ACCEPT} disabled={task.busy} onFiles={pick} />
      {source && (
        <>
          <FileCaption
            name={source.file.name}
            details={fillText(texts.summary, {pageCount: source.pageCount, size: formatBytes(source.file.size)})}
          />
          <SplitMethodFields method={method} disabled={task.busy} onChange={changeMethod} />
        </>
      )}
      <FileTaskOutcome state={task.state}>
        <FileOutputActions
          output={task.output}
          filename={archiveName(source?.file)}
          mimeType={ZIP_TYPE}
          prepare={split}
          disabled={!source || task.busy}
          saveLabel={texts.save}
          shareLabel={texts.share}
        />
      </FileTaskOutcome>
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}
