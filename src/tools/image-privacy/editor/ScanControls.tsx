/** Starts the scan and holds its review. Nothing that it finds is covered before the user has said so. */
import {useLayoutEffect, useRef} from 'react';
import texts from '#texts/tools/image-privacy';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {onFirstTap} from '../../../ui/double-tap.ts';
import {ToolErrorNotice} from '../../../ui/notices.tsx';
import {StatusLine} from '../../../ui/StatusLine.tsx';
import {useAnnouncement} from '../../../ui/use-announcement.ts';
import {
  applySuggestions,
  closeDetection,
  type Editor,
  isDrawn,
  type Suggestion,
  startDetection,
  toggleSuggestion,
} from './editor-state.ts';

export function ScanControls({state, edit}: Editor) {
  const {candidates, detectionState} = state;
  const isBusy = detectionState === 'busy';
  const area = useHandedOnFocus(!!candidates);
  const reviewText = candidates && texts.review[candidates.length > 0 ? 'found' : 'empty'];
  // Both meanings share one button, so the second half of a double tap would cancel what the first has started.
  const toggleScan = onFirstTap(() => edit(isBusy ? closeDetection : startDetection));

  return (
    <>
      <div ref={area} className={candidates ? 'privacy-review' : 'privacy-scan'}>
        <StatusLine busy={isBusy}>{isBusy ? texts.scan.running : reviewText}</StatusLine>
        {candidates ? (
          <Review state={state} edit={edit} candidates={candidates} />
        ) : (
          <>
            <Button variant="secondary" small disabled={!isDrawn(state)} onClick={toggleScan}>
              {isBusy ? texts.scan.cancel : texts.scan.start}
            </Button>
            {!isBusy && <p>{texts.scan.about}</p>}
          </>
        )}
      </div>
      <ToolErrorNotice message={detectionState === 'failed' ? texts.scan.failed : ''} />
    </>
  );
}

function Review({state, edit, candidates}: Editor & {candidates: readonly Suggestion[]}) {
  const last = candidates.at(-1);
  useAnnouncement(last ? `${candidates.length}. ${texts.kinds[last.kind]}` : ''); // one drawn meanwhile
  const selectedCount = candidates.filter(({selected}) => selected).length;
  return (
    <>
      {candidates.length > 0 && (
        <div className="chip-row privacy-checks">
          {candidates.map(({kind, selected}, index) => (
            <label key={index} className="chip">
              <input type="checkbox" checked={selected} onChange={() => edit(toggleSuggestion(index))} />
              {`${index + 1}. ${texts.kinds[kind]}`}
            </label>
          ))}
        </div>
      )}
      <div className="privacy-row">
        <Button disabled={selectedCount === 0 || !!state.firstCorner} onClick={() => edit(applySuggestions)}>
          {fillText(texts.review.apply, {n: selectedCount})}
        </Button>
        <Button variant="secondary" onClick={() => edit(closeDetection)}>
          {texts.review.discard}
        </Button>
      </div>
    </>
  );
}

/** A review opens and closes by taking the pressed button away. The focus goes to what stands in its place. */
function useHandedOnFocus(isReviewing: boolean) {
  const area = useRef<HTMLDivElement>(null);
  const wasReviewing = useRef(isReviewing);
  useLayoutEffect(() => {
    if (isReviewing !== wasReviewing.current && document.activeElement === document.body) {
      area.current?.querySelector<HTMLElement>(':enabled')?.focus({preventScroll: true});
    }
    wasReviewing.current = isReviewing;
  }, [isReviewing]);
  return area;
}
