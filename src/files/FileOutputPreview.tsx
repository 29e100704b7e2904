/** Shows a result before it is saved: an image as itself, a PDF by the pictures that the tool made of its pages. */

import {useId, useLayoutEffect, useRef, useState} from 'react';
import texts from '#texts/files';
import {fillText} from '../lib/fill-text.ts';
import {Button} from '../ui/Button.tsx';
import {ToolDialog} from '../ui/ToolDialog.tsx';

/** A page whose picture could not be made keeps its place. */
export type PreviewPages = readonly (Blob | undefined)[];

/**
 * The dialog exists only while `shown` is set. An image shows its first page alone; a PDF gets the
 * pager, which turns pages through the same `show`.
 */
export function FileOutputPreview({isPdf, pages}: {isPdf: boolean; pages: PreviewPages}) {
  const heading = useId();
  const opener = useRef<HTMLButtonElement>(null);
  // Holds the blob beside its index, so an open dialog keeps its picture if `pages` is replaced,
  // until a page is turned.
  const [shown, setShown] = useState<{index: number; page?: Blob}>();
  // Doesn't check the range: the pager's disabled buttons keep the index between 0 and the last
  // page.
  const show = (index: number) => setShown({index, page: pages[index]});
  const close = () => setShown(undefined);
  const title = isPdf ? texts.preview.pdf : texts.preview.image;

  return (
    <>
      <Button ref={opener} variant="secondary" aria-haspopup="dialog" onClick={() => show(0)}>
        {title}
      </Button>
      {shown && (
        <ToolDialog className="tool-dialog-wide" labelledBy={heading} returnFocus={opener} onClose={close}>
          <div className="file-output-preview-row">
            <h2 id={heading}>{title}</h2>
            <Button variant="secondary" small onClick={close}>
              {texts.preview.close}
            </Button>
          </div>
          <Page key={shown.index} page={shown.page} alt={isPdf ? counter(shown.index, pages.length) : title} />
          {isPdf && <Pager index={shown.index} count={pages.length} onTurn={show} />}
        </ToolDialog>
      )}
    </>
  );
}

/**
 * Indexes start at 0 but people count from 1: index 0 of 3 pages is page 1.
 */
const counter = (index: number, count: number) => fillText(texts.preview.page, {page: index + 1, count});

/**
 * `failed` takes its first value from `page` at mounting only. The caller's `key` mounts a new one
 * for each index, or a missing page would leave its message standing on the next.
 */
function Page({page, alt}: {page?: Blob; alt: string}) {
  const image = useRef<HTMLImageElement>(null);
  const [failed, setFailed] = useState(!page);
  // Without a picture there is no `img`, and no address is made.
  useLayoutEffect(() => {
    if (!page || !image.current) return;
    const address = URL.createObjectURL(page);
    image.current.src = address;
    // An object URL keeps its blob in memory until it is revoked, so each address made here is
    // given back when the page changes or the dialog closes.
    return () => URL.revokeObjectURL(address);
  }, [page]);

  return (
    <div className="file-output-preview-media">
      {failed ? (
        <p role="status">{texts.preview.unavailable}</p>
      ) : (
        <img ref={image} alt={alt} onError={() => setFailed(true)} />
      )}
    </div>
  );
}

/**
 * With two pages, "next" on the first leads to index 1 and disables itself, so the focus moves to
 * "previous". With a single page both are disabled, and nothing is focused.
 */
function Pager({index, count, onTurn}: {index: number; count: number; onTurn: (index: number) => void}) {
  const row = useRef<HTMLDivElement>(null);
  // At either end the button that led there is disabled, and would take the focus with it.
  useLayoutEffect(() => {
    // Without a dependency list this runs after every render, when the new `disabled` is already
    // in the DOM.
    if (document.activeElement?.matches(':disabled')) row.current!.querySelector<HTMLElement>(':enabled')?.focus();
  });

  return (
    <div ref={row} className="file-output-preview-row">
      <Button variant="secondary" small disabled={index === 0} onClick={() => onTurn(index - 1)}>
        {texts.preview.previous}
      </Button>
      <span aria-live="polite">{counter(index, count)}</span>
      <Button variant="secondary" small disabled={index >= count - 1} onClick={() => onTurn(index + 1)}>
        {texts.preview.next}
      </Button>
    </div>
  );
}
