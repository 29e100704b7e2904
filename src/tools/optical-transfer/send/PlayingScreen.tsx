/** Plays a file until the user stops it: no word comes back from the receiver. */

import {Pause, Play, X} from 'lucide-react';
import {useEffect, useRef, useState} from 'react';
import texts from '#texts/tools/optical-transfer';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {FileLine, OpticalHeading, OpticalNotice} from '../pieces.tsx';
import {useForegroundInterruption} from '../use-foreground-interruption.ts';
import {edition} from './edition.ts';
import {createRasterPainter, type Stream, startPlayback} from './playback.ts';
import {describeSendStatus, playbackLoopPosition} from './send-status.ts';

/**
 * The name and size are only for display. The stream changes while it plays: its sequence moves
 * on, which is how a resumed run knows where to go on.
 */
export type Transfer = {fileName: string; fileSize: number; stream: Stream};

type Props = {
  transfer: Transfer;
  error: string;
  /**
   * Has to keep its identity between renders, as the playback effect depends on it; a new function
   * each time would restart the run. The state setter that OpticalSendView passes is stable.
   */
  onError: (message: string) => void;
  onChangeFile: () => void;
  onEnd: () => void;
};

export function PlayingScreen({transfer: {fileName, fileSize, stream}, error, onError, onChangeFile, onEnd}: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isPaused, setIsPaused] = useState(false);
  const [shownFrames, setShownFrames] = useState(0);
  // Derived rather than stored, so an error stops playback without touching isPaused.
  const playing = !isPaused && !error;
  const foregroundInterruption = useForegroundInterruption(playing);
  const {pauseOverlay, transferStatus} = describeSendStatus({foregroundInterruption, error, playing});

  // Each change from stopped to playing starts a new run with its own signal, on the same stream.
  // Frames that were prepared but not yet shown are dropped with the old run, so the numbers skip
  // up to two at a resume.
  useEffect(() => {
    if (!playing) return;
    const run = new AbortController();
    // The canvas is rendered in every state, paused or failed, so the ref is set by the time the
    // effect runs.
    const draw = createRasterPainter(canvas.current!, run.signal);
    // The message goes up to the parent and comes back as error; that makes playing false, and the
    // cleanup then aborts this run.
    startPlayback(stream, {draw, onShown: setShownFrames, onFailure: () => onError(texts.errors.frames)}, run.signal);
    // Ends the refresh loop and frees the small helper canvas. The visible canvas keeps its last
    // code, under the overlay.
    return () => run.abort();
  }, [stream, playing, onError]);

  return (
    <section className="tool-form optical-section optical-playing">
      <div className="optical-session-heading">
        <OpticalHeading title={texts.playing.heading}>
          <FileLine name={fileName} size={fileSize} />
        </OpticalHeading>
        <Button variant="secondary" small onClick={onChangeFile}>
          {texts.playing.changeFile}
        </Button>
      </div>
      <div className="optical-qr-stage">
        <canvas ref={canvas} role={edition.canvasRole} aria-label={texts.playing.code} />
        {pauseOverlay && <PauseOverlay {...pauseOverlay} />}
      </div>
      <div className="optical-sender-status">
        <LoopFigures {...playbackLoopPosition(shownFrames, stream.sender.sourceBlockCount)} />
        <p className="optical-feedback-state" role="status">
          {transferStatus}
        </p>
      </div>
      <div className="optical-actions">
        <Button disabled={!!error} onClick={() => setIsPaused(!isPaused)}>
          <OpticalActionLabel action={playing ? 'pause' : 'resume'} />
        </Button>
        <Button variant="secondary" onClick={onEnd}>
          <X size={17} />
          {texts.playing.end}
        </Button>
      </div>
      {error && <OpticalNotice error>{error}</OpticalNotice>}
      <OpticalNotice>{texts.playing.notice}</OpticalNotice>
    </section>
  );
}

const PauseOverlay = ({title, detail}: {title: string; detail: string}) => (
  <div className="optical-pause-overlay">
    <Pause size={28} />
    <strong>{title}</strong>
    <small>{detail}</small>
  </div>
);

/**
 * With 27 frames shown of a file of 10 blocks, this reads loop 3, frame 3 of 12, and the bar
 * stands at 25. Frame 0 means that nothing has been shown yet, so a text takes the place of the
 * count.
 */
const LoopFigures = ({loop, frame, length, progress}: ReturnType<typeof playbackLoopPosition>) => (
  <>
    <p className="optical-progress-copy">
      <span>{fillText(texts.playing.loop, {loop})}</span>
      <strong>{frame > 0 ? fillText(texts.playing.frames, {frame, length}) : texts.playing.firstFrame}</strong>
    </p>
    <progress className="progress optical-progress" aria-label={texts.playing.progress} max={100} value={progress} />
  </>
);

/**
 * The action is also the key of its label, so both names have to exist in texts.playing. After an
 * error it is the resume label that shows, on a disabled button.
 */
const OpticalActionLabel = ({action}: {action: 'pause' | 'resume'}) => (
  <>
    {action === 'pause' ? <Pause size={17} /> : <Play size={17} />}
    {texts.playing[action]}
  </>
);
