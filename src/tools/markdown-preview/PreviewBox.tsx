import {type ReactNode, useLayoutEffect, useRef} from 'react';
import texts from '#texts/tools/markdown-preview';
import {edition} from './edition.ts';

/** `children` stand in while there is no HTML. The HTML has passed the sanitiser. */
export function PreviewBox({html, children}: {html: string; children: ReactNode}) {
  const content = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (content.current) showHtml(content.current, html);
  }, [html]);
  const box = {className: `markdown-box ${edition.previewClass}`, 'aria-label': texts.preview};
  if (!html)
    return (
      <section key="empty" {...box} data-empty>
        {children}
      </section>
    );
  // biome-ignore lint/a11y/noNoninteractiveTabindex: the box scrolls, so the keyboard has to reach it
  return <section {...box} ref={content} tabIndex={0} />;
}

/** Addresses without a site, such as "" or "docs/a.md", would lead from this page to nowhere, and take the text along. */
const LEADS_SOMEWHERE = /^(?:#|\/\/|[a-z][a-z\d+.-]*:)/i;

/** The blocks before and after an edit stay: they need no new layout, and what the reader has scrolled to stands still. */
function showHtml(box: Element, html: string) {
  const template = document.createElement('template');
  template.innerHTML = html;
  for (const link of template.content.querySelectorAll('a')) {
    if (!LEADS_SOMEWHERE.test(link.getAttribute('href') ?? '')) link.removeAttribute('href');
  }
  const shown = [...box.childNodes];
  const wanted = [...template.content.childNodes];
  let start = 0;
  while (wanted[start]?.isEqualNode(shown[start] ?? null)) start++;
  while (Math.min(shown.length, wanted.length) > start && shown.at(-1)!.isEqualNode(wanted.at(-1)!)) {
    shown.pop();
    wanted.pop();
  }
  const firstKept = box.childNodes[shown.length] ?? null;
  for (const node of shown.slice(start)) node.remove();
  for (const node of wanted.slice(start)) box.insertBefore(node, firstKept);
}
