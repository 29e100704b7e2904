/**
 * Links and navigation inside a build. Addresses are written as routes ("/tools/base64"); the build's path and the
 * closing slash are added here.
 */
import type {AnchorHTMLAttributes, MouseEvent} from 'react';
import {createContext, useContext} from 'react';
import {buildLocale, pageFile, withSlash} from '../lib/locales.ts';
import {isRepeatedTap} from '../lib/repeated-tap.ts';

/** What a page file exports beside its screen. Without a title the page is named like the app. */
export type PageHead = {title?: string; description?: string; keywords?: readonly string[]; robots?: string};

export type HistoryMove = 'push' | 'replace';

/** Loads the page of an address, moves the history there and draws it. The router supplies it. */
type Open = (url: URL, move: HistoryMove) => Promise<void>;
let open: Open = async () => {};
export const setOpen = (router: Open) => {
  open = router;
};

/** The address of a route, as it stands in a link. */
export const addressOf = (route: string) => `/${buildLocale}${withSlash(route)}`;

/** As in a browser, a link to the address already shown adds no entry that Back would have to step over. */
export function navigate(href: string, {replace = false} = {}) {
  const url = new URL(addressOf(href), location.href);
  const isShown = pageFile(url) === pageFile(new URL(location.href)); // the app starts at "/en/index.html"
  return open(url, replace || isShown ? 'replace' : 'push');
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
    if (isRepeatedTap(event)) return; // the second tap of a double one has only found this link under the finger
    onNavigate?.();
    void navigate(href);
  };
  return <a {...rest} href={addressOf(href)} onClick={follow} />;
}
