/** Two sources of bytes. Their spellings as text are in `base64.ts`, `hex.ts` and `utf8.ts`. */

/** From the platform's secure source. */
export const randomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

export const readBytes = async (blob: Blob) => new Uint8Array(await blob.arrayBuffer());
