/** The picture at its full size, shrunk by the page. Marks lie above it, so that neither they nor the zoom redraw it. */
import {type Ref, useEffect, useEffectEvent, useId, useRef} from 'react';
import texts from '#texts/tools/image-privacy';
import type {Point} from '../../../lib/canvas.ts';
import type {Box} from '../../../lib/ocr/recognition.ts';
import {ChoiceSelect} from '../../../ui/fields.tsx';
import {boxBetween} from '../picture/redaction.ts';
import type {StitchLayout} from '../picture/stitch-layout.ts';
import {type Editor, patch} from './editor-state.ts';
import {useBoxGesture} from './use-box-gesture.ts';

const zooms = [1, 2, 3].map((key) => ({key, label: key === 1 ? texts.preview.fitWidth : `${key}×`}));

type Props = Editor & {layout: StitchLayout; canvasRef: Ref<HTMLCanvasElement>};

export function EditorPreview({state, edit, layout, canvasRef}: Props) {
  const viewport = useSpotlight(state.spotlight, layout);
  return (
    <div className="privacy-preview">
      <div className="privacy-preview-bar">
        <h2>{texts.preview.title}</h2>
        <ChoiceSelect
          id={useId()}
          label={texts.preview.zoom}
          choices={zooms}
          value={state.zoom}
          onChange={(zoom) => edit(patch({zoom}))}
        />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it. */}
      <section ref={viewport} className="privacy-viewport" aria-label={texts.preview.viewport} tabIndex={0}>
        <Sheet state={state} edit={edit} layout={layout} canvasRef={canvasRef} />
      </section>
      <p className="field-help">{`${layout.width} × ${layout.height} px${layout.scaled ? texts.preview.scaled : ''}`}</p>
    </div>
  );
}

function Sheet({state, edit, layout, canvasRef}: Props) {
  const {dragOutline, handlers} = useBoxGesture({state, edit});
  const {firstCorner, candidates} = state;
  const at = (x: number, y: number) => ({left: percent(x, layout.width), top: percent(y, layout.height)});
  const over = ({left, top, right, bottom}: Box) => ({
    ...at(left, top),
    width: percent(right - left, layout.width),
    height: percent(bottom - top, layout.height),
  });

  return (
    <div className="privacy-sheet" style={{width: `${state.zoom * 100}%`}}>
      <canvas
        ref={canvasRef}
        className={state.activeTab === 'redact' ? 'privacy-crosshair' : undefined}
        role="img"
        aria-label={texts.preview.canvas}
        {...handlers}
      />
      <div aria-hidden="true">
        {candidates?.map((candidate, index) => (
          <span key={index} className="privacy-candidate" data-selected={candidate.selected} style={over(candidate)}>
            <b>{index + 1}</b>
          </span>
        ))}
        {dragOutline && <span className="privacy-outline" style={over(boxBetween(layout, ...dragOutline))} />}
        {firstCorner && <span className="privacy-corner" style={at(firstCorner.x, firstCorner.y)} />}
      </div>
    </div>
  );
}

const percent = (part: number, whole: number) => `${(100 * part) / whole}%`;

/** Scrolls the viewport, and only that, to each new point that is out of sight or close to it. */
function useSpotlight(spotlight: Point | undefined, layout: StitchLayout) {
  const viewport = useRef<HTMLElement>(null);
  const show = useEffectEvent((point: Point) => {
    const view = viewport.current!;
    const scale = view.scrollWidth / layout.width;
    const offsetFor = (place: number, offset: number, length: number) =>
      Math.abs(place - offset - length / 2) < length / 3 ? offset : place - length / 2;
    view.scrollTo({
      left: offsetFor(point.x * scale, view.scrollLeft, view.clientWidth),
      top: offsetFor(point.y * scale, view.scrollTop, view.clientHeight),
    });
  });
  useEffect(() => spotlight && show(spotlight), [spotlight]);
  return viewport;
}
