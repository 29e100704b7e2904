/** The device's camera in a video element. Whatever happens, no camera stays on after its signal. */

/**
 * Asks for the rear camera with one wish after the other until one is granted; a device with only a front camera gives
 * that. Ends with the camera's track once its picture plays, and fails when it can't be had, played or is no longer
 * wanted.
 */
export async function startCamera(video: HTMLVideoElement, wishes: MediaTrackConstraints[], signal: AbortSignal) {
  const stream = await requestStream(wishes, signal);
  const stop = () => {
    for (const track of stream.getTracks()) track.stop();
  };
  try {
    signal.throwIfAborted();
    signal.addEventListener('abort', stop);
    video.srcObject = stream;
    await video.play();
    return stream.getVideoTracks()[0]!;
  } catch (error) {
    stop();
    throw error;
  }
}

async function requestStream([wish, ...others]: MediaTrackConstraints[], signal: AbortSignal): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({
      audio: false,
      video: {facingMode: {ideal: 'environment'}, ...wish},
    });
  } catch (error) {
    if (others.length === 0 || signal.aborted) throw error;
    return requestStream(others, signal);
  }
}

/** Calls back for each new picture of the video, or for each refresh of the display where the browser doesn't tell. */
export function onEachVideoFrame(video: HTMLVideoElement, callback: () => void, signal: AbortSignal) {
  const request = video.requestVideoFrameCallback?.bind(video) ?? requestAnimationFrame;
  const onFrame = () => {
    if (signal.aborted) return;
    request(onFrame);
    if (video.readyState >= video.HAVE_CURRENT_DATA && video.videoWidth > 0) callback();
  };
  request(onFrame);
}
