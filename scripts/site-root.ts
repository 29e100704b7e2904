/** Files of the site root that come from packages, by their address: too large to commit, or to ship ten times. */
import {QR_READER_WASM_PATH} from '../src/lib/qr/reader-wasm.ts';

export const packagedRootFiles = new Map([
  [QR_READER_WASM_PATH, 'node_modules/zxing-wasm/dist/reader/zxing_reader.wasm'],
]);
