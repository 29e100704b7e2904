/** The optical receiver's workers without a camera to hold them back. */
import {qrReaderWasmUrl} from '../../src/lib/qr/reader-wasm.ts';
import {captureSquare} from '../../src/tools/optical-transfer/receive/aiming.ts';
import {OpticalDecoderPool} from '../../src/tools/optical-transfer/receive/decoder-pool.ts';

type Film = {width: number; height: number /** Base64, one byte of brightness for each pixel. */; pictures: string[]};

function cutSquare(picture: string, {width, height}: Film) {
  const brightness = atob(picture);
  const {x, y, side} = captureSquare(width, height);
  const words = new Uint32Array(side * side).map(
    (_, at) => 0xff000000 | (brightness.charCodeAt((y + Math.floor(at / side)) * width + x + (at % side)) * 0x010101),
  );
  return {data: new Uint8ClampedArray(words.buffer), width: side, height: side};
}

/** Gives the function that feeds the pictures to a pool for some seconds, and tells how many a second were read. */
export function loadFilm(film: Film) {
  const squares = film.pictures.map((picture) => cutSquare(picture, film));
  return async (workers: number, seconds: number) => {
    let submitted = 0;
    let read = 0;
    const feed = () => {
      while (pool.canAcceptFrame()) {
        const square = squares[submitted++ % squares.length]!;
        pool.submit({...square, data: square.data.slice()});
      }
    };
    const onResult = ({bytes}: {bytes?: Uint8Array}) => {
      if (bytes) read++;
      feed();
    };
    const pool = new OpticalDecoderPool(workers, qrReaderWasmUrl(), onResult, () => reportError('NO_WORKER'));
    while (!pool.canAcceptFrame()) await new Promise(requestAnimationFrame);
    const start = performance.now();
    feed();
    await new Promise((done) => setTimeout(done, seconds * 1000));
    pool.destroy();
    return (1000 * read) / (performance.now() - start);
  };
}
