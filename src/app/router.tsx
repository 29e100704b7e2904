/** Shows the page of the current address, or the error screen where the page's files can't be had. */
import type {Dispatch, ReactNode, SetStateAction} from 'react';
import {Component, startTransition, useEffect, useLayoutEffect, useState} from 'react';
import texts from '#texts/shell';
import {announce} from '../lib/announce.ts';
import {forgetFailedScripts} from '../lib/fresh-document.ts';
import {pageFile} from '../lib/locales.ts';
import {AppErrorScreen} from '../shell/AppErrorScreen.tsx';
import {AppShell} from '../shell/AppShell.tsx';
import {type HistoryMove, RoutePath, setOpen} from '../shell/navigation.tsx';
import {reportEarlyTyping} from './early-typing.ts';
import {applyHead} from './head.ts';
import {type PageModule, routeOf, tryLoadPage} from './routes.ts';

/** `turn` is 0 for the page that the document came with, and tells two showings of one page apart. */
type View = {path: string; page: PageModule; turn: number};

export const failedPage: PageModule = {
  head: {title: texts.errorTitle},
  default: () => <AppErrorScreen reset={openCurrent} />,
};

let show: Dispatch<SetStateAction<View>> = () => {};
let navigation: AbortController | undefined;

/** Load, then move the address, then draw: the old screen stays until the new one is there. */
async function open(url: URL, move?: HistoryMove) {
  navigation?.abort();
  navigation = new AbortController();
  const {signal} = navigation;
  const path = routeOf(url.pathname);
  const loaded = await tryLoadPage(path);
  // A new release replaces the files that this document knows; a new document knows the new ones.
  const needsNewDocument = !loaded && (await isServed(url, signal));
  if (needsNewDocument) await forgetFailedScripts().catch(() => {});
  if (signal.aborted) return;
  if (needsNewDocument || !moveHistory(url, move)) return loadDocument(url, move);

  const page = loaded ?? failedPage;
  applyHead(page.head);
  const isStepWithin = (now: View) => !move && now.path === path && now.page === loaded; // the page's own
  startTransition(() => show((now) => (isStepWithin(now) ? now : {path, page, turn: now.turn + 1})));
}
setOpen(open);

const openCurrent = () => void open(new URL(location.href));

/** Asks the host itself: a device that is "online" may reach nothing, and the phone's shell needs no network. */
const isServed = (url: URL, signal: AbortSignal) =>
  fetch(pageFile(url), {cache: 'no-store', signal}).then(
    ({status}) => status < 500,
    () => false,
  );

/** Answers false when the browser refuses. */
function moveHistory(url: URL, move?: HistoryMove) {
  try {
    if (move) history[`${move}State`](null, '', url);
    return true;
  } catch {
    return false;
  }
}

function loadDocument(url: URL, move?: HistoryMove) {
  if (move) location[move === 'push' ? 'assign' : 'replace'](pageFile(url));
  else location.reload();
}

export function Router({first}: {first: View}) {
  const [view, setView] = useState(first);
  useLayoutEffect(reportEarlyTyping, []);
  useEffect(() => {
    show = setView;
    addEventListener('popstate', openCurrent);
    if (routeOf(location.pathname) !== first.path) openCurrent(); // Back was pressed while the page was starting
    performance.mark('ready');
    return () => removeEventListener('popstate', openCurrent);
  }, [first.path]);
  return (
    <RoutePath value={view.path}>
      <AppShell>
        <ErrorBoundary key={view.turn}>
          <Screen view={view} />
        </ErrorBoundary>
      </AppShell>
    </RoutePath>
  );
}

function Screen({view}: {view: View}) {
  // The frame's scroll area outlives its screens. A list that is returned to restores its own offset afterwards.
  useLayoutEffect(() => {
    const content = document.querySelector<HTMLElement>('main.app-content')!;
    if (view.turn) content.scrollTo(0, 0);
    // Keys scroll, and screen readers go on, where the focus is. A page that is starting may be in use already.
    if (view.turn || document.activeElement === document.body) content.focus({preventScroll: true});
    if (view.turn) announce(document.title);
  }, [view.turn]);
  const Page = view.page.default;
  return <Page />;
}

class ErrorBoundary extends Component<{children: ReactNode}, {hasFailed: boolean}> {
  override state = {hasFailed: false};
  static getDerivedStateFromError = () => ({hasFailed: true});
  override render() {
    return this.state.hasFailed ? (
      <AppErrorScreen reset={() => this.setState({hasFailed: false})} />
    ) : (
      this.props.children
    );
  }
}
