import {Flame, Grid2x2, House, Settings, Star} from 'lucide-react';
import type {ReactNode} from 'react';
import texts from '#texts/shell';
import {speaker} from '../lib/announce.ts';
import {getActiveNavigationPath} from '../lib/locales.ts';
import {useDoubleTapGuard} from '../ui/double-tap.ts';
import {FavoriteToolsProvider} from './favorites.tsx';
import {AppLink, useRoutePath} from './navigation.tsx';

const tabs = [
  {href: '/', label: texts.tabs.home, Icon: House},
  {href: '/tools', label: texts.tabs.tools, Icon: Grid2x2},
  {href: '/favorites', label: texts.tabs.favorites, Icon: Star},
  {href: '/settings', label: texts.tabs.settings, Icon: Settings},
];

/** The frame around every screen: brand, the screen in its scroll area, four tabs. */
export function AppShell({children}: {children: ReactNode}) {
  const activePath = getActiveNavigationPath(useRoutePath());
  return (
    <FavoriteToolsProvider>
      <div className="native-shell">
        <header className="app-topbar">
          <AppLink href="/" className="app-brand" aria-label={texts.brandLabel}>
            <span className="app-brand-mark">
              <Flame size={17} />
            </span>
            <span>Quorvane</span>
          </AppLink>
        </header>
        <main className="app-content" tabIndex={-1} {...useDoubleTapGuard()}>
          {children}
        </main>
        <p {...speaker} />
        <nav className="app-bottom-nav" aria-label={texts.navigationLabel}>
          {tabs.map(({href, label, Icon}) => (
            <AppLink key={href} href={href} aria-current={href === activePath ? 'page' : undefined}>
              <Icon size={21} />
              <span>{label}</span>
            </AppLink>
          ))}
        </nav>
      </div>
    </FavoriteToolsProvider>
  );
}
