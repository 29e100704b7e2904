/** The frame of every tool's page: header with back, star and share, then the surface that holds the tool's form. */
import {ChevronLeft} from 'lucide-react';
import {type PointerEvent, type ReactNode, useEffect, useLayoutEffect, useRef} from 'react';
import texts from '#texts/shell';
import {findTool, type ToolSlug} from './catalogue/catalogue.ts';
import {FavoriteButton} from './FavoriteButton.tsx';
import {claimToolVisit} from './list-memory.tsx';
import {navigate} from './navigation.tsx';
import {PublicToolShare} from './PublicToolShare.tsx';
import {recordRecentToolVisit} from './recent-tools.ts';
import {ToolIcon} from './ToolIcon.tsx';
import {useSingleStepBack} from './use-single-step-back.ts';

/** Goes back to the list that opened the page; opened otherwise, the page gives way to `returnPath`. */
function ToolBackButton({returnPath = '/tools'}: {returnPath?: string}) {
  const cameFromList = useRef(false);
  useLayoutEffect(() => {
    cameFromList.current = claimToolVisit();
  }, []);
  const stepBack = useSingleStepBack();
  const goBack = () => (cameFromList.current ? stepBack() : void navigate(returnPath, {replace: true}));
  return (
    <button type="button" className="tool-header-back" aria-label={texts.back} onClick={goBack}>
      <ChevronLeft size={22} strokeWidth={2.25} />
    </button>
  );
}

function RecordToolVisit({slug}: {slug: string}) {
  useEffect(() => recordRecentToolVisit(slug), [slug]);
  return null;
}

type HeaderProps = {
  icon: ReactNode;
  title: string;
  description: string;
  /** Names the page's web address. */
  shareSlug: string;
  /** Stands at the end of the title row. */
  children?: ReactNode;
};

export function ToolHeader({icon, title, description, shareSlug, children}: HeaderProps) {
  return (
    <header className="tool-header">
      <div className="tool-title-row">
        <ToolBackButton />
        <span className="tool-title-icon">{icon}</span>
        <h1>{title}</h1>
        {children}
      </div>
      <div className="tool-header-summary">
        <p>{description}</p>
        <PublicToolShare slug={shareSlug} />
      </div>
    </header>
  );
}

/**
 * A press may take a result away, and a scrolled page that got shorter would move under the finger, even in the middle of
 * a drag. So the surface goes on reaching as far down the screen as it did, until a press finds the page at its top.
 */
function keepHeight({currentTarget: surface}: PointerEvent<HTMLElement>) {
  const {scrollHeight, clientHeight, scrollTop} = surface.closest('main')!;
  const unseen = scrollHeight - clientHeight - scrollTop;
  surface.style.minBlockSize = scrollTop ? `${Math.max(0, surface.offsetHeight - unseen)}px` : '';
}

export function ToolPageFrame({slug, children}: {slug: ToolSlug; children?: ReactNode}) {
  const tool = findTool(slug)!;
  return (
    <div className="app-page tool-page">
      <RecordToolVisit slug={slug} />
      <ToolHeader
        icon={<ToolIcon name={tool.icon} />}
        title={tool.name}
        description={tool.description}
        shareSlug={slug}
      >
        <FavoriteButton slug={slug} className="tool-header-favorite" />
      </ToolHeader>
      <section className="tool-surface" onPointerDownCapture={keepHeight}>
        {children}
      </section>
    </div>
  );
}
