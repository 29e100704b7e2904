/** What the playing screen says about itself. */
import texts from '#texts/tools/optical-transfer';
import {fillText} from '../../../lib/fill-text.ts';
import type {ForegroundInterruption} from '../use-foreground-interruption.ts';
import {SEND_FPS} from './playback.ts';

/** A receiver that misses next to nothing has the file after this many frames for each block. */
const FRAMES_PER_BLOCK = 1.15;

/** Frames never repeat; a "loop" only gives the user a feeling for how long the file takes. */
export function playbackLoopPosition(shownFrames: number, sourceBlockCount: number) {
  const length = Math.ceil(FRAMES_PER_BLOCK * sourceBlockCount);
  if (shownFrames === 0) return {loop: 1, frame: 0, length, progress: 0};
  const frame = ((shownFrames - 1) % length) + 1;
  return {loop: Math.ceil(shownFrames / length), frame, length, progress: (frame / length) * 100};
}

type SendState = {foregroundInterruption: ForegroundInterruption; error: string; playing: boolean};
type SendStatus = {pauseOverlay?: {title: string; detail: string}; transferStatus: string};

export function describeSendStatus({foregroundInterruption, error, playing}: SendState): SendStatus {
  if (error || !playing) {
    const {status, ...pauseOverlay} = error ? texts.stopped : texts.paused;
    return {pauseOverlay, transferStatus: status};
  }
  const status = texts.sendStatus[foregroundInterruption];
  return {transferStatus: fillText(status, {surface: texts.surface, fps: SEND_FPS})};
}
