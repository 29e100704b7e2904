import {useState} from 'react';
import texts from '#texts/tools/image-to-pdf';
import {MAX_FILE_COUNT, MAX_IMAGE_SIZE} from '../../files/file-sizes.ts';
import {isRasterImage} from '../../files/load-image.ts';
import {useFileList} from '../../forms/file-list/use-file-list.ts';
import {useFileTask} from '../../forms/file-task/use-file-task.ts';
import {fillText} from '../../lib/fill-text.ts';
import {buildImagesPdf, type ImagesPdf, INVALID_IMAGE} from './build-images-pdf.ts';
import type {PageSettings} from './page-layout.ts';

/** The list, the settings, and the PDF that was made of just these. */
export function useImagesPdf(preparedFile: File | undefined, withPreviews: boolean) {
  const [settings, setSettings] = useState<PageSettings>({pageSize: 'a4', margin: 24});
  const task = useFileTask<ImagesPdf>();
  const list = useFileList({
    initial: preparedFile && [preparedFile],
    isAccepted: isRasterImage,
    maxSize: MAX_IMAGE_SIZE,
    onChange: task.clearResult,
    onRefusal: (refusal) => task.fail(fillText(texts.refusals[refusal], {limit: MAX_FILE_COUNT})),
  });

  const changeSettings = (changed: PageSettings) => {
    task.clearResult();
    setSettings(changed);
  };
  const build = () =>
    task.run(async (tell) => {
      const count = list.files.length;
      await tell(texts.status.converting);
      const onImage = (index: number) => tell(fillText(texts.status.processing, {index, count}));
      const output = await buildImagesPdf(list.files, {...settings, withPreviews, onImage});
      return {output, status: fillText(texts.status.done, {count})};
    }, wordFailure);

  return {task, list, settings, changeSettings, build};
}

function wordFailure(code: string) {
  if (code === 'IMAGE_TOO_LARGE') return texts.failures.imageTooLarge;
  if (code === 'TOTAL_PIXELS_EXCEEDED') return texts.failures.totalPixels;
  if (code.startsWith(INVALID_IMAGE))
    return fillText(texts.failures.unreadable, {name: code.slice(INVALID_IMAGE.length)});
  return texts.failures.other;
}
