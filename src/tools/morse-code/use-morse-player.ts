import {useEffect, useState} from 'react';
import {playMorse} from './play-morse.ts';

type Playback = {audio: AudioContext; stopRequest: AbortController};

/** One playback at a time. Stopping lets the current tone finish; leaving the page cuts it off. */
export function useMorsePlayer() {
  const [playback, setPlayback] = useState<Playback>();

  useEffect(() => {
    if (!playback) return;
    const end = () => {
      removeEventListener('pagehide', end);
      playback.stopRequest.abort();
      playback.audio.close().catch(() => {}); // already closed
    };
    addEventListener('pagehide', end); // a page kept for the Back button would otherwise play on when it returns
    return end;
  }, [playback]);

  async function play(morse: string) {
    const audio = openAudio();
    if (!audio) return;
    const stopRequest = new AbortController();
    setPlayback({audio, stopRequest});
    try {
      await playMorse(morse, audio, stopRequest.signal);
    } finally {
      setPlayback(undefined);
    }
  }

  return {isPlaying: playback !== undefined, play, stop: () => playback?.stopRequest.abort()};
}

/** Gives nothing where the platform has no audio output. */
function openAudio() {
  try {
    return new AudioContext();
  } catch {
    return undefined;
  }
}
