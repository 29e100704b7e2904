/*
 * Shows the camera's picture and passes each text that `scanCamera` reads to the parent, whose
 * answer decides whether scanning goes on. A single effect moves the focus to the panel and starts
 * the scan. One abort signal ties the scan to the panel: it fires when the panel goes or the scan
 * has settled.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import texts from '#texts/tools/vok-qr';
import {Button} from '../../../ui/Button.tsx';
import {edition} from '../edition.ts';
import {vokErrorMessage} from '../errors.ts';
import {scanCamera} from './scan-camera.ts';

type Props = {
  /** Answers whether the text was taken; if not, the scanning goes on. */
  onRead: (text: string) => boolean;
  onClose: () => void;
  onError: (message: string) => void;
};

export function LiveQrScanner({onRead, onClose, onError}: Props) {
  const group = useRef<HTMLDivElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  // The effect runs once, yet an effect event calls the callback of the latest render, so a parent
  // may pass a new function each time without restarting the camera.
  const accept = useEffectEvent(onRead);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    group.current!.focus({preventScroll: true});
    group.current!.scrollIntoView({block: 'nearest'});
    const scanning = new AbortController();
    // A failure that follows the abort is not reported, as the panel has already gone.
    scanCamera(video.current!, (text) => accept(text), scanning.signal)
      .catch((failure) => scanning.signal.aborted || fail(vokErrorMessage(failure)))
      .finally(() => scanning.abort());
    return () => scanning.abort();
  }, []);

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for the controls of a form.
    <div
      ref={group}
      className="result-card vok-camera"
      role="group"
      tabIndex={-1}
      aria-label={texts.scanner.name}
      aria-describedby={edition.guidanceId}
    >
      <video ref={video} muted playsInline aria-label={texts.scanner.preview} />
      <span className="vok-camera-frame" />
      <div className="vok-camera-footer">
        <p id={edition.guidanceId} className="vok-hint">
          {texts.scanner.guidance}
        </p>
        <Button variant="secondary" small onClick={onClose}>
          {texts.scanner.close}
        </Button>
      </div>
    </div>
  );
}
