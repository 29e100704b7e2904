import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {playMorse} from './play-morse.ts';

/** One playback at a time. Stopping lets the current tone finish; leaving the page cuts it off. */
export function useMorsePlayer() {
  const [isPlaying, setIsPlaying] = useState(false);
  const playback = useRef<{audio: AudioContext; stopRequest: AbortController}>(undefined);

  function stop() {
    playback.current?.stopRequest.abort();
  }

  function silence() {
    stop();
    void playback.current?.audio.close();
    playback.current = undefined;
  }

  async function play(morse: string) {
    const audio = openAudio();
    if (!audio) return;
    playback.current = {audio, stopRequest: new AbortController()};
    setIsPlaying(true);
    try {
      await playMorse(morse, audio, playback.current.stopRequest.signal);
    } finally {
      silence();
      setIsPlaying(false);
    }
  }

  const onLeave = useEffectEvent(silence);
  useEffect(() => {
    const leave = () => onLeave();
    addEventListener('pagehide', leave); // a page kept for the Back button would otherwise play on when it returns
    return () => {
      removeEventListener('pagehide', leave);
      leave();
    };
  }, []);

  return {isPlaying, play, stop};
}

/** Gives nothing where the platform has no audio output. */
function openAudio() {
  try {
    return new AudioContext();
  } catch {
    return undefined;
  }
}
