import shell from '#texts/shell';
import {ToolBrowser} from '../browser/ToolBrowser.tsx';
import {useSearchExtras} from '../browser/use-search-extras.ts';
import {tools} from '../shell/catalogue/catalogue.ts';
import type {PageHead} from '../shell/navigation.tsx';

export const head: PageHead = {title: shell.tabs.tools};

export default function ToolsPage() {
  const searchExtras = useSearchExtras();
  return (
    <div className="app-page">
      <h1 className="sr-only">{shell.tabs.tools}</h1>
      <ToolBrowser tools={tools} searchExtras={searchExtras} />
    </div>
  );
}
