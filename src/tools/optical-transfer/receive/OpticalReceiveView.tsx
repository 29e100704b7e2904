/** The receiving role: the camera with its figures, then the verified file. */

import {CameraOff, Check, RefreshCw} from 'lucide-react';
import {useEffect, useMemo, useRef, useState} from 'react';
import texts from '#texts/tools/optical-transfer';
import {FileOutputActions} from '../../../files/FileOutputActions.tsx';
import {downloadFileName} from '../../../files/file-names.ts';
import {bytesToBlob} from '../../../files/file-output.ts';
import type {OpticalFile} from '../../../files/optical/envelope.ts';
import {Button} from '../../../ui/Button.tsx';
import {FileLine, OpticalHeading, OpticalNotice, reveal} from '../pieces.tsx';
import {CameraLoop, SCAN_START} from './camera-loop.ts';
import {ReceiverStatus} from './ReceiverStatus.tsx';

/**
 * Shows whatever the camera loop publishes: the loop lives as long as this view, its partial
 * changes are merged into one `scan`, and that state picks the screen. ReceiverStatus gets the
 * whole scan, `isInvalid` and `failure` bring up notices, and a `file` replaces everything with
 * ReceivedFile.
 */
export function OpticalReceiveView({onReset}: {onReset: () => void}) {
  const video = useRef<HTMLVideoElement>(null);
  const scanner = useRef<HTMLDivElement>(null);
  // Starts out complete, so that the first render has each figure before the loop has reported
  // anything.
  const [scan, setScan] = useState(SCAN_START);
  useEffect(() => {
    // Effects run once the elements are in place, so the ref is set here. Each change holds just
    // some of the fields and must be merged through the updater: the closure is made once and
    // would otherwise merge into the first scan for good.
    const loop = new CameraLoop(video.current!, (change) => setScan((last) => ({...last, ...change})));
    // Without this the timers and workers would outlive the view. When a file arrives the loop has
    // already stopped itself, and this second stop finds its timers cleared and its pool empty.
    return () => loop.stop();
  }, []);
  // The notice scrolled the progress out of view, and no hand is free to bring it back.
  useEffect(() => (scan.isInvalid ? () => reveal(scanner.current) : undefined), [scan.isInvalid]);

  // Has to stay below the hooks, which React needs in the same order on every render. The video
  // element leaves the page here; by then the loop has stopped, because it stops before it
  // publishes the file.
  if (scan.file) return <ReceivedFile file={scan.file} onReset={onReset} />;
  return (
    <section className="tool-form optical-section">
      <OpticalHeading title={texts.scanning.heading}>
        <p>{texts.scanning.introduction}</p>
      </OpticalHeading>
      <div ref={scanner} className="result-card optical-scanner">
        <ReceiverStatus scan={scan} />
        <div className="optical-camera" data-guidance={scan.guidance}>
          <video ref={video} muted playsInline aria-label={texts.scanning.camera} />
          {scan.failure === 'camera' ? <CameraOff size={28} /> : <div className="optical-guide-frame" aria-hidden />}
        </div>
      </div>
      {scan.isInvalid && <OpticalNotice error>{texts.errors.integrity}</OpticalNotice>}
      {scan.failure && <OpticalNotice error>{texts.errors[scan.failure]}</OpticalNotice>}
      <Button variant="secondary" onClick={onReset}>
        {texts.scanning.cancel}
      </Button>
    </section>
  );
}

function ReceivedFile({file, onReset}: {file: OpticalFile; onReset: () => void}) {
  // Keeps the same output object until another file comes, so a re-render doesn't build a new blob
  // from all the bytes.
  const output = useMemo(
    () => ({blob: bytesToBlob(file.bytes, file.type), filename: downloadFileName(file.name)}),
    [file],
  );
  return (
    <section className="tool-form optical-section optical-complete">
      <div className="result-card optical-received">
        <span className="optical-complete-icon">
          <Check size={28} />
        </span>
        <OpticalHeading title={texts.complete.heading}>
          <FileLine name={file.name} size={file.bytes.length} />
        </OpticalHeading>
        <FileOutputActions output={output} saveLabel={texts.complete.save} shareLabel={texts.complete.share} />
      </div>
      <Button variant="secondary" onClick={onReset}>
        <RefreshCw size={17} />
        {texts.complete.another}
      </Button>
    </section>
  );
}
