/** There is no button that merges: the first press of Save, Share or Send does, and later ones reuse its result. */
import fileTexts from '#texts/files';
import texts from '#texts/tools/pdf-merge';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {FilePicker} from '../../files/FilePicker.tsx';
import {MAX_FILE_COUNT, MAX_PDF_PAGES, MAX_PDF_SIZE} from '../../files/file-sizes.ts';
import {isPdfFile, PDF_ACCEPT, PDF_TYPE} from '../../files/pdf/pdf.ts';
import {OrderedFileList} from '../../forms/file-list/OrderedFileList.tsx';
import {useFileList} from '../../forms/file-list/use-file-list.ts';
import {FileTaskOutcome} from '../../forms/file-task/FileTaskOutcome.tsx';
import {useFileTask} from '../../forms/file-task/use-file-task.ts';
import {fillText} from '../../lib/fill-text.ts';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {INVALID_PDF, mergePdfs} from './merge-pdfs.ts';

const FILENAME = 'merged.pdf';

export function PdfMergeForm() {
  const task = useFileTask();
  const list = useFileList({
    isAccepted: isPdfFile,
    maxSize: MAX_PDF_SIZE,
    onChange: task.clearResult,
    onRefusal: (refusal) => task.fail(fillText(texts.refusals[refusal], {max: MAX_FILE_COUNT})),
  });
  const hasTooFew = list.files.length < 2;

  const merge = () =>
    task.run(async (tell) => {
      if (hasTooFew) throw new Error('TOO_FEW_FILES');
      await tell(texts.status.reading);
      const {blob, pages} = await mergePdfs(list.files, () => tell(texts.status.writing));
      const status = fillText(texts.status.done, {files: list.files.length, pages});
      return {output: {blob, filename: FILENAME}, status};
    }, wordFailure);

  return (
    <div className="tool-form">
      <FilePicker {...texts.picker} accept={PDF_ACCEPT} multiple disabled={task.busy} onFiles={list.add} />
      <OrderedFileList list={list} {...texts.list} showsSizes disabled={task.busy} />
      <FileTaskOutcome state={task.state}>
        <FileOutputActions
          output={task.output}
          filename={FILENAME}
          mimeType={PDF_TYPE}
          prepare={merge}
          disabled={hasTooFew || task.busy}
          saveLabel={fileTexts.savePdf}
          shareLabel={fileTexts.sharePdf}
        />
      </FileTaskOutcome>
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}

function wordFailure(code: string) {
  if (code === 'TOO_FEW_FILES') return texts.failures.tooFewFiles;
  if (code === 'TOO_MANY_PAGES') return fillText(texts.failures.tooManyPages, {max: MAX_PDF_PAGES});
  if (code.startsWith(INVALID_PDF)) return fillText(texts.failures.unreadable, {name: code.slice(INVALID_PDF.length)});
  return texts.failures.other;
}
