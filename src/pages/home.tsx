/*
 * Builds the start page from top to bottom: an introduction with three short assurances, two large
 * links to single tools, and the browser for the whole catalogue. The catalogue feeds both the
 * number shown in the introduction and the browser, so the two agree without a count kept by hand.
 * The page itself fetches the search extras through a hook and passes them down.
 */
import {ArrowRight, Flame, LockKeyhole, type LucideIcon, Radio, WifiOff} from 'lucide-react';
import texts from '#texts/pages';
import {HomeToolBrowser} from '../browser/HomeToolBrowser.tsx';
import {useSearchExtras} from '../browser/use-search-extras.ts';
import {tools} from '../shell/catalogue/catalogue.ts';
import {ToolLink} from '../shell/list-memory.tsx';
import type {PageHead} from '../shell/navigation.tsx';
import './home.css';

/**
 * Empty, so this page names no title or description of its own.
 */
export const head: PageHead = {};

export default function HomePage() {
  // A hook, so it has to run on every render and before any early return.
  const searchExtras = useSearchExtras();
  // `title` holds the heading in two parts, since the line break between them is set in the
  // markup; a translation has to fill both.
  const home = texts.home;
  return (
    <div className="app-page app-home">
      <section className="home-intro">
        <h1>
          {home.title[0]}
          <br />
          {home.title[1]}
        </h1>
        <p>{home.intro}</p>
        <div className="home-trust-row">
          <span>
            <WifiOff size={15} />
            {home.offline}
          </span>
          <span>
            <LockKeyhole size={15} />
            {home.local}
          </span>
          <span>
            <strong>{tools.length}</strong>
            {home.tools}
          </span>
        </div>
      </section>
      <Feature href="/vok-qr" Icon={Flame} title={home.messageTitle} text={home.messageText} />
      <Feature
        href="/tools/optical-transfer"
        className="optical-home-feature"
        Icon={Radio}
        title={home.transferTitle}
        text={home.transferText}
      />
      <HomeToolBrowser tools={tools} searchExtras={searchExtras} />
    </div>
  );
}

/**
 * `Icon` starts with a capital because JSX takes a lower-case tag for an HTML element instead of a
 * component held in a variable.
 */
type FeatureProps = {href: string; className?: string; Icon: LucideIcon; title: string; text: string};

/**
 * `trim` removes the space left when no class is given: `vok-feature ` becomes `vok-feature`,
 * while the second link gets `vok-feature optical-home-feature`. Being a `const`, this exists only
 * once the module has run, which is early enough as `HomePage` uses it only when rendering.
 */
const Feature = ({href, className = '', Icon, title, text}: FeatureProps) => (
  <ToolLink href={href} className={`vok-feature ${className}`.trim()}>
    <span className="vok-feature-icon">
      <Icon size={25} strokeWidth={1.75} />
    </span>
    <span>
      <strong>{title}</strong>
      <small>{text}</small>
    </span>
    <ArrowRight size={20} />
  </ToolLink>
);
