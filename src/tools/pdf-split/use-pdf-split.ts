import {useState} from 'react';
import texts from '#texts/tools/pdf-split';
import {MAX_PDF_PAGES, MAX_PDF_SIZE} from '../../files/file-sizes.ts';
import {isPdfFile} from '../../files/pdf/pdf.ts';
import {useFileTask} from '../../forms/file-task/use-file-task.ts';
import {fillText} from '../../lib/fill-text.ts';
import {defaultRange, parsePageRanges, RANGE_FAILURES, singlePages} from './page-ranges.ts';
import {buildSplitArchive, countPages} from './split-pdf.ts';

export type SplitMethod = {splitMode: 'pages' | 'ranges'; rangeText: string};

/** The accepted file, how it is to be split, and the archive that was made of just these. */
export function usePdfSplit() {
  const [source, setSource] = useState<{file: File; pageCount: number}>();
  const [method, setMethod] = useState<SplitMethod>({splitMode: 'pages', rangeText: ''});
  const task = useFileTask();

  const pick = ([file]: File[]) => {
    setSource(undefined);
    if (!file || !isPdfFile(file)) return task.fail(texts.refusals.type);
    if (file.size > MAX_PDF_SIZE) return task.fail(texts.refusals.size);
    task.run(async (tell): Promise<undefined> => {
      await tell(texts.status.reading);
      const pageCount = await countPages(file);
      setSource({file, pageCount});
      setMethod({...method, rangeText: defaultRange(pageCount)});
    }, wordRefusal);
  };

  const changeMethod = (changed: SplitMethod) => {
    task.clearResult();
    setMethod(changed);
  };

  const split = async () => {
    if (!source?.pageCount) return;
    const {file, pageCount} = source;
    const {splitMode, rangeText} = method;
    return task.run(
      async (tell) => {
        const parts = splitMode === 'pages' ? singlePages(pageCount) : parsePageRanges(rangeText, pageCount);
        await tell(texts.status[splitMode]);
        const {output, partCount} = await buildSplitArchive(file, parts);
        return {output, status: fillText(texts.status.done, {partCount})};
      },
      (code) => (RANGE_FAILURES.includes(code) ? fillText(texts.failures.ranges, {pageCount}) : texts.failures.other),
    );
  };

  return {task, source, pick, method, changeMethod, split};
}

const wordRefusal = (code: string) =>
  code === 'TOO_MANY_PAGES'
    ? fillText(texts.refusals.tooManyPages, {maxPages: MAX_PDF_PAGES})
    : texts.refusals.unreadable;
