/** Plays a result as QR codes for a computer's camera. The maker's web service has the page that reads them. */

import {type RefObject, useEffect, useEffectEvent, useId, useRef, useState} from 'react';
import texts from '#texts/files/optical';
import {readBytes} from '../../lib/bytes.ts';
import {resetCanvas} from '../../lib/canvas.ts';
import {websiteBase} from '../../lib/website.ts';
import {Button} from '../../ui/Button.tsx';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {ToolDialog} from '../../ui/ToolDialog.tsx';
import {downloadFileName, MAX_SENT_NAME_BYTES} from '../file-names.ts';
import type {FileOutput} from '../file-output.ts';
import {buildRelay} from './edition.ts';
import {MAX_OPTICAL_FILE_BYTES} from './envelope.ts';
import {createOpticalQrRaster} from './raster.ts';
import {createOpticalFountainSender, nextSequence} from './sender.ts';
import './result-transfer.css';

/** Computer cameras are slower than phones': each code stays long enough for 20 pictures a second. */
const FRAME_MS = 50;

type Props = FileOutput & {onClose: () => void; returnFocus?: HTMLElement | RefObject<HTMLElement | null>};

export function ResultTransferDialog({blob, filename, onClose, returnFocus}: Props) {
  const heading = useId();
  // The same bounds that buildOpticalEnvelope sets for content, checked before the player mounts:
  // a blob of 0 bytes or of more than 10 MiB gets the notice and is never read here.
  const isSendable = blob.size > 0 && blob.size <= MAX_OPTICAL_FILE_BYTES;
  return (
    <ToolDialog labelledBy={heading} returnFocus={returnFocus} onClose={onClose}>
      <header>
        <h2 id={heading}>{texts.send}</h2>
        <p className="transfer-name">{filename}</p>
      </header>
      {isSendable ? (
        <ResultTransferPlayer blob={blob} filename={filename} />
      ) : (
        <ToolErrorNotice message={texts.limit} />
      )}
      <Button variant="secondary" onClick={onClose}>
        {texts.close}
      </Button>
    </ToolDialog>
  );
}

/**
 * requestAnimationFrame takes the promise's resolve function as its callback, so the promise
 * yields the timestamp of the refresh.
 */
const nextRefresh = () => new Promise<number>(requestAnimationFrame);

function ResultTransferPlayer({blob, filename}: FileOutput) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [status, setStatus] = useState<'preparing' | 'ready' | 'failed'>('preparing');
  const [isPaused, setIsPaused] = useState(false);
  // An effect event reads the latest pause state without being a dependency of the effect. With
  // isPaused as a dependency, each press of the button would build a new sender and start again at
  // sequence 0.
  const isPlaying = useEffectEvent(() => !isPaused && !document.hidden);

  useEffect(() => {
    const life = new AbortController();
    const play = async () => {
      const name = downloadFileName(filename, MAX_SENT_NAME_BYTES); // a typed one may be longer
      const file = {name, type: blob.type, bytes: await readBytes(blob)};
      const sender = await createOpticalFountainSender(file, buildRelay);
      let sequence = 0;
      let due = 0;
      // Closing the dialog or getting another blob aborts this loop, which notices at its next
      // refresh. A pause doesn't end it: it keeps waiting for refreshes and goes on with the same
      // sequence number.
      for (let now = await nextRefresh(); !life.signal.aborted; now = await nextRefresh()) {
        if (now < due || !isPlaying()) continue;
        // The canvas is rendered while the status is still "preparing", only hidden, so the ref is
        // set before the first code is drawn.
        draw(canvas.current!, sender.frameAt(sequence));
        setStatus('ready');
        sequence = nextSequence(sequence);
        // Counted from the refresh that drew, so time lost to a pause isn't caught up. A code
        // drawn at 1000 ms stays through the refreshes at 1017 and 1033, and the next comes with
        // the first one at or after 1050.
        due = now + FRAME_MS;
      }
    };
    // An error that arrives after the cleanup belongs to a transfer that nobody watches any more,
    // so it leaves the status alone.
    play().catch(() => life.signal.aborted || setStatus('failed'));
    return () => life.abort();
  }, [blob, filename]);

  if (status === 'failed') return <ToolErrorNotice message={texts.failed} />;
  const address = `${websiteBase().replace('https://', '')}/receive`;
  // Split at the placeholder, so that the address can stand in its own element wherever a
  // translation puts it.
  const [beforeAddress, afterAddress] = texts.instruction.split('{address}');
  return (
    <>
      <p>
        {beforeAddress}
        <strong>{address}</strong>
        {afterAddress}
      </p>
      <div className="transfer-stage">
        <canvas ref={canvas} className="transfer-code" role="img" aria-label={texts.qr} hidden={status !== 'ready'} />
        {status === 'preparing' && <p role="status">{texts.preparing}</p>}
      </div>
      {status === 'ready' && (
        <Button variant="secondary" onClick={() => setIsPaused(!isPaused)}>
          {isPaused ? texts.resume : texts.pause}
        </Button>
      )}
    </>
  );
}

function draw(canvas: HTMLCanvasElement, frame: Uint8Array) {
  const {pixels, size} = createOpticalQrRaster(frame);
  // The canvas gets one pixel for each pixel of the raster. ImageData derives the height from the
  // length of the pixel array and the width.
  resetCanvas(canvas, {width: size, height: size}).putImageData(new ImageData(pixels, size), 0, 0);
}
