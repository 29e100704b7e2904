/** Shows the page of the current address. Every file in `pages` and every tool's `page.tsx` is a route. */
import type {ComponentType, Dispatch, ReactNode, SetStateAction} from 'react';
import {Component, startTransition, useEffect, useLayoutEffect, useState} from 'react';
import {normalizeAppPathname} from '../lib/locales.ts';
import {AppErrorScreen} from '../shell/AppErrorScreen.tsx';
import {type PageHead, RoutePath, setOpen} from '../shell/navigation.tsx';
import {reportEarlyTyping} from './early-typing.ts';
import {applyHead} from './head.ts';

type PageModule = {default: ComponentType; head: PageHead};
type View = {path: string; page: PageModule; turn: number};

const files = import.meta.glob<PageModule>(['../pages/*.tsx', '../tools/*/page.tsx']);
const toPath = (file: string) =>
  file === '../pages/home.tsx' ? '/' : file.replace(/^\.\.(\/pages)?/, '').replace(/(\/page)?\.tsx$/, '');
const routes = new Map(
  Object.entries(files).map(([file, load]) => [toPath(file), {load, source: `src${file.slice(2)}`}]),
);
export const routePaths = [...routes].map(([path, {source}]) => ({path, source}));

const routeOf = (address: string) => {
  const path = normalizeAppPathname(address);
  return routes.has(path) ? path : '/404';
};

export async function loadView(address: string, turn = 0): Promise<View> {
  const path = routeOf(address);
  return {path, turn, page: await routes.get(path)!.load()};
}

let show: Dispatch<SetStateAction<View>> = () => {};
let latest = 0;

/** Load, then move the address, then draw: the old screen stays until the new one is there. */
async function open(address: string, move?: () => void) {
  const turn = ++latest;
  const view = await loadView(address, turn);
  if (turn !== latest) return;
  move?.();
  applyHead(view.page.head);
  const inside = !move && location.hash; // a step within a page is that page's own
  startTransition(() => show((now) => (inside && now.path === view.path ? now : view)));
}
setOpen(open);

export function Router({first, frame: Frame}: {first: View; frame: ComponentType<{children: ReactNode}>}) {
  const [view, setView] = useState(first);
  useLayoutEffect(reportEarlyTyping, []);
  useEffect(() => {
    show = setView;
    const back = () => void open(location.pathname).catch(() => location.reload());
    addEventListener('popstate', back);
    if (routeOf(location.pathname) !== first.path) back(); // Back was pressed while the page was starting
    performance.mark('ready');
    return () => removeEventListener('popstate', back);
  }, [first.path]);
  return (
    <RoutePath value={view.path}>
      <Frame>
        <ErrorBoundary key={view.turn}>
          <Screen view={view} />
        </ErrorBoundary>
      </Frame>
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
