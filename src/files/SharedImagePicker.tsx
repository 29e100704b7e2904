/**
 * The picker of the image tools. On a page that the phone opened for images shared from another app, it hands those
 * to the tool as if the user had picked them, and offers the other tools that can take them.
 */

import {useEffect, useEffectEvent, useState} from 'react';
import texts from '#texts/files';
import {buildLocale} from '../lib/locales.ts';
import {useDeviceValue} from '../lib/use-device-value.ts';
import {buttonClass} from '../ui/Button.tsx';
import {ToolErrorNotice} from '../ui/notices.tsx';
import {StatusLine} from '../ui/StatusLine.tsx';
import {FilePicker, type FilePickerProps} from './FilePicker.tsx';
import {hasSharedImagesPlugin, readSharedImages} from './native/shared-images.ts';
import './shared-image-picker.css';

const SHARED_IMAGE_TOOLS = ['id-card-a4', 'image-privacy', 'image-compress', 'image-to-pdf'] as const;
type SharedImageTool = (typeof SHARED_IMAGE_TOOLS)[number];

/** The tools that take just so many images. */
const exactCounts: Partial<Record<SharedImageTool, number>> = {'id-card-a4': 2, 'image-compress': 1};

/** Whether this page was opened for shared images. */
export const useSharedImagesMode = () =>
  useDeviceValue(() => new URLSearchParams(location.search).has('shared-images') && hasSharedImagesPlugin(), false);

/**
 * Reads the shared images once, on a page that was opened for them. After an empty share, `onFiles` gets an empty list;
 * `count` is 0 then, and after a failure.
 */
export function useSharedImages(onFiles: (files: File[]) => void) {
  const isShared = useSharedImagesMode();
  const [count, setCount] = useState<number>();
  const deliver = useEffectEvent(onFiles);
  const isReading = isShared && count === undefined;

  useEffect(() => {
    if (!isReading) return;
    const reading = new AbortController();
    readSharedImages(reading.signal)
      .then((files) => {
        reading.signal.throwIfAborted();
        deliver(files);
        setCount(files.length);
      })
      .catch(() => reading.signal.aborted || setCount(0));
    return () => reading.abort();
  }, [isReading]);

  return {isReading, count};
}

export function SharedImagePicker({tool, ...picker}: FilePickerProps & {tool: SharedImageTool}) {
  const {isReading, count} = useSharedImages(picker.onFiles);
  if (isReading) return <StatusLine busy>{texts.sharedImages.reading}</StatusLine>;
  return (
    <>
      {count === 0 && <ToolErrorNotice message={texts.sharedImages.readFailed} />}
      {count ? <OtherUses tool={tool} count={count} /> : null}
      <FilePicker {...picker} />
    </>
  );
}

/** Plain links: the next tool starts on a fresh page, and the memory of this one's images is given back. */
const OtherUses = ({tool, count}: {tool: SharedImageTool; count: number}) => (
  <nav className="shared-image-uses" aria-label={texts.sharedImages.otherUses}>
    {SHARED_IMAGE_TOOLS.filter((slug) => slug !== tool && (exactCounts[slug] ?? count) === count).map((slug) => (
      <a
        key={slug}
        className={buttonClass({variant: 'secondary', small: true})}
        href={`/${buildLocale}/tools/${slug}/index.html?shared-images=1`}
      >
        {texts.sharedImages.links[slug]}
      </a>
    ))}
  </nav>
);
