/** All that the editor knows, and every change to it as a plain function from one state to the next. */
import type {Point} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
import type {Box} from '../../../lib/ocr/recognition.ts';
import {boxBetween, mapRectToSources, type RedactionGroup} from '../picture/redaction.ts';
import {computeStitchLayout, type EditorSource, type StitchLayout} from '../picture/stitch-layout.ts';
import type {PrivacyCandidate} from '../scan/match-recognition.ts';

export type Tab = 'arrange' | 'redact' | 'watermark';
export type Edge = 'top' | 'bottom';

/** A finding of the scan, or an area that was drawn during its review. */
export type Suggestion = Box & {kind: PrivacyCandidate['kind'] | 'manual'; selected: boolean};

export type EditorState = {
  originals: readonly EditorSource[];
  sources: readonly EditorSource[];
  layout: StitchLayout | null;
  redactionGroups: readonly RedactionGroup[];
  watermarkText: string;
  activeTab: Tab;
  /** A tap that waits for its opposite corner. */
  firstCorner?: Point;
  zoom: number;
  /** What the last control outside the picture has worked on. The preview scrolls there. */
  spotlight?: Point;
  cannotDraw: boolean;
  /** The export and the scan run for as long as their state is "busy"; see `use-editor.ts`. */
  exportState: 'idle' | 'busy' | 'ready' | 'error';
  output?: File;
  detectionState: 'idle' | 'busy' | 'failed';
  /** Present, if only as an empty list, while a review is open. */
  candidates?: readonly Suggestion[];
};

export type Edit = (state: EditorState) => EditorState;

/** What every panel is given. */
export type Editor = {state: EditorState; edit: (change: Edit) => void};

export const openEditor = (originals: readonly EditorSource[]): EditorState => ({
  originals,
  sources: originals,
  layout: computeStitchLayout(originals),
  redactionGroups: [],
  watermarkText: '',
  activeTab: originals.length > 1 ? 'arrange' : 'redact',
  zoom: 1,
  cannotDraw: false,
  exportState: 'idle',
  detectionState: 'idle',
});

export const isDrawn = ({layout, cannotDraw}: EditorState) => !!layout && !cannotDraw;

/** A scan or its review is under way. */
export const isDetecting = ({detectionState, candidates}: EditorState) => detectionState === 'busy' || !!candidates;

export const canExport = (state: EditorState) =>
  isDrawn(state) && !isDetecting(state) && !state.firstCorner && state.exportState !== 'busy';

export const canReset = (state: EditorState) =>
  state.sources !== state.originals ||
  state.redactionGroups.length > 0 ||
  state.watermarkText !== '' ||
  !!state.firstCorner ||
  !!state.candidates ||
  state.detectionState !== 'idle' ||
  state.exportState !== 'idle';

export const patch =
  (changes: Partial<EditorState>): Edit =>
  (state) => ({...state, ...changes});

/** A file that no longer shows what the editor shows must not be offered. */
const invalidateOutput = patch({exportState: 'idle', output: undefined});

export const closeDetection = patch({detectionState: 'idle', candidates: undefined, firstCorner: undefined});

const replaceSources = (state: EditorState, sources: readonly EditorSource[]): EditorState => ({
  ...closeDetection(invalidateOutput(state)),
  sources,
  layout: computeStitchLayout(sources),
});

export const resetEdits: Edit = (state) => ({
  ...replaceSources(state, state.originals),
  redactionGroups: [],
  watermarkText: '',
  zoom: 1,
});

export const openTab =
  (activeTab: Tab): Edit =>
  (state) =>
    activeTab === state.activeTab ? state : {...closeDetection(state), activeTab};

export const writeWatermark =
  (watermarkText: string): Edit =>
  (state) => ({...invalidateOutput(state), watermarkText});

// Stitching

export const moveSource =
  (index: number, step: -1 | 1): Edit =>
  (state) => {
    const {sources} = state;
    return replaceSources(state, sources.with(index, sources[index + step]!).with(index + step, sources[index]!));
  };

export const removeSource =
  (index: number): Edit =>
  (state) => ({
    ...replaceSources(state, state.sources.toSpliced(index, 1)),
    redactionGroups: state.redactionGroups
      .map((group) => group.filter(({sourceId}) => sourceId !== state.sources[index]!.id))
      .filter((group) => group.length > 0),
  });

export const maxTrim = (source: EditorSource, edge: Edge) =>
  source.image.naturalHeight - source[edge === 'top' ? 'bottom' : 'top'] - 1;

export const trimSource =
  (index: number, edge: Edge, typed: string): Edit =>
  (state) => {
    const source = state.sources[index]!;
    const rows = clamp(Math.round(Number(typed) || 0), 0, maxTrim(source, edge));
    return showEdge(index, edge)(replaceSources(state, state.sources.with(index, {...source, [edge]: rows})));
  };

export const showEdge =
  (index: number, edge: Edge): Edit =>
  (state) => {
    const strip = state.layout?.strips[index];
    return {...state, spotlight: strip && {x: 0, y: edge === 'top' ? strip.y : strip.y + strip.height}};
  };

// Boxes

/** During a review the area joins the suggestions. One without width or height changes nothing. */
export const addArea =
  (a: Point, b: Point): Edit =>
  (state) => {
    const {layout, candidates} = state;
    if (!layout || state.detectionState === 'busy') return state;
    const group = mapRectToSources(layout, a, b);
    if (group.length === 0) return state;
    const next = {...invalidateOutput(state), firstCorner: undefined};
    return candidates
      ? {...next, candidates: [...candidates, {...boxBetween(layout, a, b), kind: 'manual', selected: true}]}
      : {...next, redactionGroups: [...state.redactionGroups, group]};
  };

export const tapCorner =
  (point: Point): Edit =>
  (state) =>
    state.firstCorner ? addArea(state.firstCorner, point)(state) : {...invalidateOutput(state), firstCorner: point};

export const undoRedaction: Edit = (state) => ({
  ...invalidateOutput(state),
  redactionGroups: state.redactionGroups.slice(0, -1),
  firstCorner: undefined,
});

// The scan and its review

const centreOf = ({left, top, right, bottom}: Box): Point => ({x: (left + right) / 2, y: (top + bottom) / 2});

export const startDetection: Edit = (state) => ({...closeDetection(invalidateOutput(state)), detectionState: 'busy'});

export const openReview = (found: readonly PrivacyCandidate[]) =>
  patch({
    detectionState: 'idle',
    candidates: found.map((candidate) => ({...candidate, selected: true})),
    spotlight: found[0] && centreOf(found[0]),
  });

export const toggleSuggestion =
  (index: number): Edit =>
  (state) => {
    const candidate = state.candidates?.[index];
    if (!candidate) return state;
    const candidates = state.candidates?.with(index, {...candidate, selected: !candidate.selected});
    return {...state, candidates, spotlight: centreOf(candidate)};
  };

/** Each suggestion becomes a group of its own, so that undo takes them back one by one. */
export const applySuggestions: Edit = (state) => {
  const {layout, candidates} = state;
  if (!layout || !candidates) return state;
  const groups = candidates
    .filter(({selected}) => selected)
    .map(({left, top, right, bottom}) => mapRectToSources(layout, {x: left, y: top}, {x: right, y: bottom}));
  return {...closeDetection(invalidateOutput(state)), redactionGroups: [...state.redactionGroups, ...groups]};
};
