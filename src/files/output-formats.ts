/** The formats that image tools write, by media type and in the order in which they are offered. */
export const outputFormats = {
  'image/jpeg': {label: 'JPEG', extension: 'jpg'},
  'image/png': {label: 'PNG', extension: 'png'},
  'image/webp': {label: 'WebP', extension: 'webp'},
} as const;

export type OutputFormat = keyof typeof outputFormats;

export const isOutputFormat = (mediaType: string): mediaType is OutputFormat => Object.hasOwn(outputFormats, mediaType);

/** Null when the browser gives no bytes, as for a canvas that is too large for it. */
export const encodeCanvas = (canvas: HTMLCanvasElement, type: OutputFormat, quality: number) =>
  new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));

/** Phones keep little memory for canvases, and give it back late unless told. */
export function releaseCanvas(canvas: HTMLCanvasElement) {
  canvas.width = 1;
  canvas.height = 1;
}
