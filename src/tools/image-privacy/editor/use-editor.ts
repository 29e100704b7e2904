/** Joins the editor's state to the work that follows from it: drawing, scanning, exporting. */
import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {releaseCanvas, withCanvas} from '../../../lib/canvas.ts';
import {exportEditedPng, renderPrivacyCanvas} from '../picture/render.ts';
import type {EditorSource} from '../picture/stitch-layout.ts';
import {findPrivacyRegions} from '../scan/find-privacy-regions.ts';
import {type Edit, type Editor, type EditorState, openEditor, openReview, patch} from './editor-state.ts';

/** `canvas` is the preview's, while there is one. It is also what is exported: what is seen is what is saved. */
export function useEditor(originals: readonly EditorSource[], canvas: HTMLCanvasElement | null): Editor {
  const [state, edit] = useState(() => openEditor(originals));
  const {layout, redactionGroups, watermarkText} = state;

  useLayoutEffect(() => {
    if (!canvas || !layout) return;
    const draw = () => {
      try {
        renderPrivacyCanvas(canvas, layout, redactionGroups, watermarkText);
        edit(patch({cannotDraw: false}));
      } catch {
        edit(patch({cannotDraw: true}));
      }
    };
    draw();
    // A phone short of memory takes a canvas's pixels away and gives it back empty.
    const shown = new AbortController();
    for (const type of ['contextlost', 'contextrestored']) canvas.addEventListener(type, draw, {signal: shown.signal});
    return () => shown.abort();
  }, [canvas, layout, redactionGroups, watermarkText]);
  useLayoutEffect(() => (canvas ? () => releaseCanvas(canvas) : undefined), [canvas]);

  useWorkWhile(state.detectionState === 'busy', edit, (signal) =>
    scan(state, signal).then(openReview, () => patch({detectionState: 'failed'})),
  );
  useWorkWhile(state.exportState === 'busy', edit, () =>
    exportEditedPng(canvas!, state.sources).then(
      (output) => patch({exportState: 'ready', output}),
      () => patch({exportState: 'error'}),
    ),
  );
  return {state, edit};
}

/** Whatever ends the busy state before the work is done, an edit or the editor's going, aborts it and drops its outcome. */
function useWorkWhile(isBusy: boolean, edit: Editor['edit'], work: (signal: AbortSignal) => Promise<Edit>) {
  const start = useEffectEvent(work);
  useEffect(() => {
    if (!isBusy) return;
    const run = new AbortController();
    void start(run.signal).then((outcome) => run.signal.aborted || edit(outcome));
    return () => run.abort();
  }, [isBusy, edit]);
}

/** The picture is drawn once more without its watermark, under which most numbers would go unread. */
const scan = ({layout, redactionGroups}: EditorState, signal: AbortSignal) =>
  withCanvas(
    layout!,
    ({canvas}) => {
      renderPrivacyCanvas(canvas, layout!, redactionGroups, '');
      return findPrivacyRegions(canvas, signal);
    },
    {willReadFrequently: true}, // off the graphics card, which might lose it half way and leave blank tiles to read
  );
