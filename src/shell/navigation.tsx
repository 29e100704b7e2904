/**
 * Links and navigation inside a build. Addresses are written as routes ("/tools/base64"); the build's path and the
 * closing slash are added here.
 */
import type {AnchorHTMLAttributes, MouseEvent} from 'react';
import {createContext, useContext} from 'react';
import {isVokNativeAvailable} from '../files/native/vok-native.ts';
import {buildLocale, withSlash} from '../lib/locales.ts';

/** What a page file exports beside its screen. Without a title the page is named like the app. */
export type PageHead = {title?: string; description?: string; keywords?: readonly string[]; robots?: string};

/** Loads the page of an address, then calls `move`, then draws it. The router supplies it. */
type Open = (address: string, move: () => void) => Promise<void>;
let open: Open = async () => {};
export const setOpen = (router: Open) => {
  open = router;
};

const base = `/${buildLocale}`;

/** Loads a page whole. The phone's shell finds a page only by the name of its file. */
export function loadPage(url: URL | Location) {
  const path = isVokNativeAvailable() ? url.pathname.replace(/\/$/, '/index.html') : url.pathname;
  location.assign(path + url.search + url.hash);
}

export async function navigate(href: string, {replace = false} = {}) {
  const url = new URL(base + withSlash(href), location.href);
  const move = () => history[replace ? 'replaceState' : 'pushState'](null, '', url);
  await open(url.pathname, move).catch(() => loadPage(url));
}

/** The route now shown; "/404" for an address that matches none. */
export const RoutePath = createContext('/');
export const useRoutePath = () => useContext(RoutePath);

type LinkProps = Omit<AnchorHTMLAttributes<HTMLAnchorElement>, 'onClick'> & {
  href: string;
  /** Runs before the page is left, for each navigation that the link starts in this document. */
  onNavigate?: () => void;
};

export function AppLink({href, onNavigate, ...rest}: LinkProps) {
  const follow = (event: MouseEvent) => {
    if (event.button || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return;
    event.preventDefault();
    onNavigate?.();
    void navigate(href);
  };
  return <a {...rest} href={base + withSlash(href)} onClick={follow} />;
}
