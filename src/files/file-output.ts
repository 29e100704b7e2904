/** What a tool hands over when it is done: bytes with their media type, and a name with its extension. */
export type FileOutput = {blob: Blob; filename: string};

/** Later changes to the array do not reach the blob. */
export const bytesToBlob = (bytes: Uint8Array, mediaType: string) =>
  new Blob([bytes as Uint8Array<ArrayBuffer>], {type: mediaType});

/** Whether a result reached the device's own dialogs, or the user closed them. What happens there is not told. */
export type OutputFileResult = 'requested' | 'cancelled';
