/** The editor's state with the work that takes time: loading photos and making the PDF. */
import {useEffect, useReducer, useRef} from 'react';
import {releaseCanvas} from '../../lib/canvas.ts';
import {errorCode} from '../../lib/error-code.ts';
import {afterNextPaint} from '../../lib/yield-to-page.ts';
import {useLatestRun} from '../../ui/use-latest-run.ts';
import {EMPTY_EDITOR, nextState, type Slot} from './editor-state.ts';
import {exportIdCardPdf} from './sheet/export-pdf.ts';
import {loadIdCardSides, type Sides} from './side/side.ts';

const FILENAME = 'id-card-a4.pdf';

export function useIdCardEditor(initialFiles: readonly File[] | undefined) {
  // Starts out as working when files come along, so the first paint is already busy, before the
  // effect below has run.
  const [state, dispatch] = useReducer(nextState, {...EMPTY_EDITOR, working: !!initialFiles?.length});
  const startRun = useLatestRun();
  useReleasedPhotos(state.sides);

  useEffect(() => {
    if (!initialFiles?.length) return;
    // One file or three can't be assigned to a front and a back, so nothing is decoded.
    if (initialFiles.length !== 2) return dispatch({kind: 'failed', text: 'needTwo'});
    const loading = new AbortController();
    // An abort also ends in a rejection, after the photo in hand is decoded. It isn't reported,
    // because the editor has gone or has other files by then.
    loadIdCardSides(initialFiles, loading.signal).then(
      ([front, back]) => dispatch({kind: 'loadedBoth', sides: [front, back]}),
      () => loading.signal.aborted || dispatch({kind: 'failed', text: 'readError'}),
    );
    return () => loading.abort();
  }, [initialFiles]);

  async function loadIntoSlot(slot: Slot, file: File) {
    dispatch({kind: 'loading'});
    try {
      const [side] = await loadIdCardSides([file], startRun());
      // One file in gives one side out, or the call has thrown, so `side` is there.
      dispatch({kind: 'loaded', slot, side: side!});
    } catch {
      dispatch({kind: 'failed', text: 'readError'});
    }
  }

  async function makePdf() {
    dispatch({kind: 'exporting'});
    try {
      await afterNextPaint(); // composing holds the page
      dispatch({kind: 'exported', output: {blob: await exportIdCardPdf(state.sides, state.mark), filename: FILENAME}});
    } catch (failure) {
      dispatch({kind: 'failed', text: errorCode(failure) === 'LIBRARY_FAILED' ? 'loadError' : 'pdfError'});
    }
  }

  return {state, dispatch, loadIntoSlot, makePdf};
}

/** Gives back the memory of a photo that was replaced or turned, and of both when the editor goes. */
function useReleasedPhotos(sides: Sides) {
  // The canvases of the last commit. They are compared by identity: moved corners or swapped sides
  // keep their canvases, and nothing is released.
  const held = useRef<HTMLCanvasElement[]>([]);
  useEffect(() => {
    const shown = sides.flatMap((side) => side?.source ?? []);
    held.current.filter((photo) => !shown.includes(photo)).forEach(releaseCanvas);
    held.current = shown;
  }, [sides]);
  // An effect of its own, because a cleanup that ran on each change of `sides` would release
  // photos still in use.
  useEffect(() => () => held.current.forEach(releaseCanvas), []);
}
