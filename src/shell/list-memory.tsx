/**
 * What a list of tools remembers while one of them is open.
 *
 * The list's search text, its scroll offset and the link that was followed lie in the list's own history entry, so they
 * return exactly when the user does. The opened page learns through a mark in the tab's storage that a list opened it,
 * and moves the mark into its own entry, where it outlives reloads.
 */
import {type ReactNode, useLayoutEffect, useState} from 'react';
import {readEntry, writeEntry} from '../lib/history-entry.ts';
import {normalizeAppPathname} from '../lib/locales.ts';
import {tabStorage} from '../lib/storage.ts';
import {useDeviceValue} from '../lib/use-device-value.ts';
import {AppLink, addressOf} from './navigation.tsx';

type ToolListView = {path: string; query: string; scrollTop: number; opened?: string};

const LIST = 'quorvaneList';
const DETAIL = 'quorvaneDetail';
const OPENING = 'quorvane-opening-tool';
const listPaths = ['/', '/tools', '/favorites'];

const currentPath = () => normalizeAppPathname(location.pathname);
const contentArea = () => document.querySelector('main.app-content');
const visitKey = (path: string) => document.documentElement.lang + path;

/** Keeps the current list's view and marks the page that `href` leads to as opened from a list. */
function rememberToolList(href: string) {
  const path = currentPath();
  if (!listPaths.includes(path)) return;
  const content = contentArea();
  const query = content?.querySelector<HTMLInputElement>('[data-tool-search]')?.value ?? '';
  writeEntry(LIST, {path, query, scrollTop: content?.scrollTop ?? 0, opened: href} satisfies ToolListView);
  tabStorage.write(OPENING, visitKey(normalizeAppPathname(new URL(href, location.href).pathname)));
}

/** Whether the current page was opened from a list, now or when its history entry was made. */
export function claimToolVisit() {
  const key = visitKey(currentPath());
  if (tabStorage.read(OPENING) === key) {
    writeEntry(DETAIL, key);
    tabStorage.remove(OPENING);
    return true;
  }
  return readEntry(DETAIL) === key;
}

function getToolListView() {
  const view = readEntry<ToolListView>(LIST);
  return view?.path === currentPath() ? view : undefined;
}

/** The keyboard goes on at the link that was followed, unless it is in use elsewhere already. */
function focusOpened({opened}: ToolListView) {
  if (!opened || document.activeElement !== contentArea()) return;
  // Until the first press in a document, browsers draw a ring around what a script focuses, on a phone too.
  if (matchMedia('(pointer: coarse)').matches && !navigator.userActivation?.hasBeenActive) return;
  const links = [...document.querySelectorAll<HTMLElement>('main a')];
  links.find((link) => link.getAttribute('href') === addressOf(opened))?.focus({preventScroll: true});
}

/**
 * A list's search text and its setter. The scroll offset and the focus return once the list `canShow` what is found for
 * the saved text, and not after the user has typed another.
 */
export function useToolListView(canShow: (query: string) => boolean) {
  const savedQuery = useDeviceValue(() => getToolListView()?.query ?? '', '');
  const [typedQuery, setQuery] = useState<string>();
  // A document that starts anew leaves the focus alone, as browsers do: on a phone it would draw a ring.
  const [isReturn] = useState(useDeviceValue(() => true, false));
  const restore = typedQuery === undefined && canShow(savedQuery);
  useLayoutEffect(() => {
    const view = restore ? getToolListView() : undefined;
    if (view?.query !== savedQuery) return;
    const frame = requestAnimationFrame(() => {
      contentArea()?.scrollTo(0, view.scrollTop);
      if (isReturn) focusOpened(view);
    });
    return () => cancelAnimationFrame(frame);
  }, [restore, savedQuery, isReturn]);
  return [typedQuery ?? savedQuery, setQuery] as const;
}

/** The link through which a list opens a page. */
export function ToolLink({href, className, children}: {href: string; className?: string; children: ReactNode}) {
  return (
    <AppLink href={href} className={className} onNavigate={() => rememberToolList(href)}>
      {children}
    </AppLink>
  );
}
