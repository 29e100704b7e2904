/** The camera for computers, where a file chooser can't take a photo. It runs as long as the dialog is shown. */
import {useEffect, useRef, useState} from 'react';
import texts from '#texts/tools/id-card-a4';
import {startCamera} from '../../../lib/camera.ts';
import {encodeCanvas, withCanvas} from '../../../lib/canvas.ts';
import {Button} from '../../../ui/Button.tsx';
import {ToolErrorNotice} from '../../../ui/notices.tsx';
import {ToolDialog} from '../../../ui/ToolDialog.tsx';
import {useLatestRun} from '../../../ui/use-latest-run.ts';

const WISH: MediaTrackConstraints = {width: {ideal: 1920}};
const QUALITY = 0.96;

type Props = {returnFocus: HTMLElement; onCapture: (photo: File) => void; onClose: () => void};

export function CameraDialog({returnFocus, onCapture, onClose}: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const [isLive, setIsLive] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const startRun = useLatestRun();

  useEffect(() => {
    const camera = new AbortController();
    startCamera(video.current!, [WISH], camera.signal).catch(() => camera.signal.aborted || setHasFailed(true));
    return () => camera.abort();
  }, []);

  const capture = async () => {
    if (!video.current!.videoWidth) return;
    const signal = startRun();
    const photo = await takePhoto(video.current!).catch(() => undefined);
    if (signal.aborted) return;
    if (photo) onCapture(photo);
    else setHasFailed(true);
  };

  return (
    <ToolDialog
      className="tool-dialog-wide id-card-camera"
      label={texts.shoot}
      returnFocus={returnFocus}
      onClose={onClose}
    >
      <video ref={video} autoPlay muted playsInline hidden={hasFailed} onLoadedData={() => setIsLive(true)} />
      <ToolErrorNotice message={hasFailed ? texts.cameraError : ''} />
      <div className="action-row">
        <Button disabled={!isLive || hasFailed} onClick={capture}>
          {texts.capture}
        </Button>
        <Button variant="secondary" onClick={onClose}>
          {texts.cancel}
        </Button>
      </div>
    </ToolDialog>
  );
}

const takePhoto = (video: HTMLVideoElement) =>
  withCanvas({width: video.videoWidth, height: video.videoHeight}, async (context) => {
    context.drawImage(video, 0, 0);
    const jpeg = await encodeCanvas(context.canvas, 'image/jpeg', QUALITY);
    return jpeg && new File([jpeg], 'card-photo.jpg', {type: 'image/jpeg'});
  });
