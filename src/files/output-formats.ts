/** The formats that image tools write, by media type and in the order in which they are offered. */
export const outputFormats = {
  'image/jpeg': {label: 'JPEG', extension: 'jpg'},
  'image/png': {label: 'PNG', extension: 'png'},
  'image/webp': {label: 'WebP', extension: 'webp'},
} as const;

export type OutputFormat = keyof typeof outputFormats;

export const isOutputFormat = (mediaType: string): mediaType is OutputFormat => Object.hasOwn(outputFormats, mediaType);
