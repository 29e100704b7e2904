import type {EditorSource} from './stitch-layout.ts';

export const imageOf = (naturalWidth: number, naturalHeight: number) =>
  ({naturalWidth, naturalHeight}) as HTMLImageElement;

export type SourceShape = [width: number, height: number, top?: number, bottom?: number];

/** For tests: sources that have a size but no pixels. */
export const sourcesOf = (...shapes: SourceShape[]): EditorSource[] =>
  shapes.map(([width, height, top = 0, bottom = 0], id) => ({
    id,
    name: '',
    image: imageOf(width, height),
    top,
    bottom,
  }));
