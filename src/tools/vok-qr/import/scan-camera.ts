import {startCamera} from '../../../lib/camera.ts';
import {releaseCanvas, resetCanvas, shrinkToFit} from '../../../lib/canvas.ts';
import {startQrTextReader} from '../../../lib/qr/text-reader.ts';

const MAX_SIDE = 1280;
const ATTEMPT_GAP_MS = 120;
/** Unasked, cameras give 640 by 480 pixels: too few for the 141 modules of a long message. */
const WISH: MediaTrackConstraints = {width: {ideal: MAX_SIDE}, height: {ideal: 960}};

/**
 * Shows the camera in the video element and offers each text it reads to `accept`, until one is taken. Camera and
 * reader run until the signal fires. Fails with CAMERA_NOT_AVAILABLE or READER_FAILED.
 */
export async function scanCamera(video: HTMLVideoElement, accept: (text: string) => boolean, signal: AbortSignal) {
  const read = startQrTextReader(signal);
  await startCamera(video, [WISH], signal).catch((cause) => {
    throw new Error('CAMERA_NOT_AVAILABLE', {cause});
  });
  const canvas = document.createElement('canvas');
  let lastAttempt = 0;
  try {
    while (!signal.aborted) {
      const time = await new Promise(requestAnimationFrame);
      if (video.readyState < video.HAVE_CURRENT_DATA || time - lastAttempt < ATTEMPT_GAP_MS) continue;
      lastAttempt = time;
      const text = await read(currentPicture(video, canvas));
      if (text && accept(text)) return;
    }
  } finally {
    releaseCanvas(canvas);
  }
}

function currentPicture(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const {width, height} = shrinkToFit({width: video.videoWidth, height: video.videoHeight}, MAX_SIDE);
  const context = resetCanvas(canvas, {width, height}, {willReadFrequently: true});
  context.drawImage(video, 0, 0, width, height);
  return context.getImageData(0, 0, width, height);
}
