/*
 * Renders the settings page: a language switch, rows that only inform, a group of links and the
 * app version. The wording comes from texts.settings, so the code here holds structure and icons
 * but no sentences of its own. Row draws the inside of an entry, while the element around it
 * decides whether that entry is a plain block, a link that opens a new tab or an AppLink.
 */
import {Database, ExternalLink, FileText, Info, type LucideIcon, ShieldCheck, WifiOff} from 'lucide-react';
import texts from '#texts/pages';
import {fillText} from '../lib/fill-text.ts';
import {LanguageSwitch} from '../shell/LanguageSwitch.tsx';
import {AppLink, type PageHead} from '../shell/navigation.tsx';
import {getPublicToolUrl} from '../shell/public-tools.ts';
import './settings.css';

export const head: PageHead = {title: texts.settings.title};

/**
 * Returns a fragment, so the icon and the text become direct children of the settings-row element
 * around it. The prop is called Icon with a capital because JSX would read a lowercase name as an
 * HTML tag.
 */
const Row = ({Icon, size, title, text}: {Icon: LucideIcon; size: number; title: string; text: string}) => (
  <>
    <Icon size={size} />
    <span>
      <strong>{title}</strong>
      <small>{text}</small>
    </span>
  </>
);

export default function SettingsPage() {
  const settings = texts.settings;
  // The titles also serve as React keys below, so these three must differ from one another in each
  // language.
  const facts = [
    {Icon: WifiOff, title: settings.network, text: settings.networkText},
    {Icon: Database, title: settings.data, text: settings.dataText},
    {Icon: ShieldCheck, title: settings.keys, text: settings.keysText},
  ];
  // Here href is the key. It is split off before the rest is spread into Row, which takes no such
  // prop.
  const pages = [
    {href: '/privacy', Icon: FileText, title: settings.privacy, text: settings.privacyText},
    {href: '/about', Icon: Info, title: settings.about, text: settings.aboutText},
  ];
  // The one-time message link opens in a new tab, and its rel value withholds window.opener and
  // the referrer from the target page. The ! is only a promise to the compiler, so
  // getPublicToolUrl has to return a URL for this tool name. The › marks are decoration and are
  // hidden from screen readers.
  return (
    <div className="app-page">
      <header className="app-page-header">
        <h1>{settings.title}</h1>
        <p>{settings.intro}</p>
      </header>
      <div className="settings-language">
        <LanguageSwitch label={settings.language} />
      </div>
      <div className="settings-list">
        {facts.map((fact) => (
          <div key={fact.title} className="settings-row">
            <Row {...fact} size={21} />
          </div>
        ))}
      </div>
      <nav className="settings-links" aria-label={settings.help}>
        <a
          className="settings-row"
          href={getPublicToolUrl('one-time-message')!}
          target="_blank"
          rel="noopener noreferrer"
        >
          <Row Icon={ExternalLink} size={20} title={settings.website} text={settings.websiteText} />
          <span aria-hidden="true">›</span>
        </a>
        {pages.map(({href, ...page}) => (
          <AppLink key={href} className="settings-row" href={href}>
            <Row {...page} size={20} />
            <span aria-hidden="true">›</span>
          </AppLink>
        ))}
      </nav>
      <p className="settings-note">{fillText(settings.version, {version: import.meta.env.APP_VERSION})}</p>
    </div>
  );
}
