import {ArrowRight, Flame, LockKeyhole, Radio, WifiOff} from 'lucide-react';
import texts from '#texts/pages';
import {HomeToolBrowser} from '../browser/HomeToolBrowser.tsx';
import {useSearchExtras} from '../browser/use-search-extras.ts';
import {tools} from '../shell/catalogue/catalogue.ts';
import {ToolLink} from '../shell/list-memory.tsx';
import type {PageHead} from '../shell/navigation.tsx';
import './home.css';

export const head: PageHead = {};

export default function HomePage() {
  const searchExtras = useSearchExtras();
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
      <ToolLink href="/vok-qr" className="vok-feature">
        <span className="vok-feature-icon">
          <Flame size={25} strokeWidth={1.75} />
        </span>
        <span>
          <strong>{home.messageTitle}</strong>
          <small>{home.messageText}</small>
        </span>
        <ArrowRight size={20} />
      </ToolLink>
      <ToolLink href="/tools/optical-transfer" className="vok-feature optical-home-feature">
        <span className="vok-feature-icon">
          <Radio size={25} strokeWidth={1.75} />
        </span>
        <span>
          <strong>{home.transferTitle}</strong>
          <small>{home.transferText}</small>
        </span>
        <ArrowRight size={20} />
      </ToolLink>
      <HomeToolBrowser tools={tools} searchExtras={searchExtras} />
    </div>
  );
}
