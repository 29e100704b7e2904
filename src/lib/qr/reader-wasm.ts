import {packagedFileAddress} from '../packaged-file.ts';

/** The QR reader's WebAssembly file. It lies at the site root, so that all languages share one copy. */
export const QR_READER_WASM_PATH = '/zxing_reader.wasm';

export const qrReaderWasmUrl = () => new URL(packagedFileAddress(QR_READER_WASM_PATH), location.href).href;
