/**
 * The picker of the image tools. On a page that the phone opened for images shared from another app, it hands those
 * to the tool as if the user had picked them, and offers the other tools that can take them.
 */

import texts from '#texts/files';
import {buildLocale} from '../lib/locales.ts';
import {buttonClass} from '../ui/Button.tsx';
import {ToolErrorNotice} from '../ui/notices.tsx';
import {StatusLine} from '../ui/StatusLine.tsx';
import {FilePicker, type FilePickerProps} from './FilePicker.tsx';
import {useSharedImages} from './use-shared-images.ts';
import './shared-image-picker.css';

const SHARED_IMAGE_TOOLS = ['id-card-a4', 'image-privacy', 'image-compress', 'image-to-pdf'] as const;
type SharedImageTool = (typeof SHARED_IMAGE_TOOLS)[number];

/** The tools that take just so many images. */
const exactCounts: Partial<Record<SharedImageTool, number>> = {'id-card-a4': 2, 'image-compress': 1};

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
