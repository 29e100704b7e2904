/** The OCR engine with its English model. For workers only: the pages' content policy lets no WebAssembly run. */
import createEngine, {type Engine} from 'tesseract.js-core/tesseract-core-simd-lstm.js';
import {packagedFileAddress} from '../packaged-file.ts';
import type {Pixels} from '../qr/reader.ts';
import {OCR_PATHS} from './recognition.ts';
import {readWordTable} from './word-table.ts';

const NEURAL_NETWORK_ONLY = 1;
/** As much text as can be found, in no particular order: a screenshot has no columns and paragraphs. */
const SPARSE_TEXT = 11;
const DOTS_PER_INCH = 150;

/** Gives the function that reads the words of a picture. Rejects with MODEL when a file is missing. */
export async function startWordReader() {
  const [{engine, memory}, model] = await Promise.all([
    fetchBytes(OCR_PATHS.engine).then(instantiate),
    fetchBytes(OCR_PATHS.model),
  ]);
  engine.FS.writeFile('eng.traineddata', model);
  const recognizer = new engine.TessBaseAPI();
  if (recognizer.Init(null, 'eng', NEURAL_NETWORK_ONLY) !== 0) throw new Error('OCR');
  recognizer.SetPageSegMode(SPARSE_TEXT);
  // The engine passes over what is much smaller than the usual shape. By default that is the upper quartile of all
  // shapes, which a QR code or a headline lifts above the small print; the median stays with the text.
  recognizer.SetVariable('textord_initialx_ile', '0.5');

  return ({data, width, height}: Pixels) => {
    const address = engine._malloc(data.length);
    if (!address) throw new Error('OCR');
    try {
      new Uint8Array(memory.buffer).set(data, address);
      recognizer.SetImage(address, width, height, 4, 4 * width);
      recognizer.SetSourceResolution(DOTS_PER_INCH);
      const table = recognizer.GetTSVText(0);
      // A failed recognition gives no row at all; even a blank picture gives the row of its page.
      if (!table) throw new Error('OCR');
      return readWordTable(table);
    } finally {
      recognizer.Clear();
      engine._free(address);
    }
  };
}

async function fetchBytes(path: string) {
  const response = await fetch(packagedFileAddress(path));
  if (!response.ok) throw new Error('MODEL');
  return new Uint8Array(await response.arrayBuffer());
}

/** Done by hand: the engine shows no view of its memory, and would wait for ever on an instance that fails to come. */
async function instantiate(code: BufferSource) {
  let memory!: WebAssembly.Memory;
  const engine = await new Promise<Engine>((resolve, reject) => {
    createEngine({
      instantiateWasm: (imports, done) =>
        WebAssembly.instantiate(code, imports)
          .then(({instance}) => {
            memory = Object.values(instance.exports).find((one) => one instanceof WebAssembly.Memory)!;
            done(instance);
          })
          .catch(reject),
      print() {},
      printErr() {},
    }).then(resolve, reject);
  });
  return {engine, memory};
}
