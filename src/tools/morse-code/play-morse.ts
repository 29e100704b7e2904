/** Sounds Morse code. Timers set the pace, but each tone ends on the audio clock, so a busy page can't stretch it. */

const PITCH_HZ = 600;

/** `waitMs` runs from the start of the character, its tone included. Other characters take no time. */
const beats = new Map([
  ['.', {toneMs: 80, waitMs: 120}],
  ['-', {toneMs: 240, waitMs: 320}],
  [' ', {toneMs: 0, waitMs: 200}],
  ['/', {toneMs: 0, waitMs: 400}],
]);

/** Ends with the text, or before the next character once `stop` is signalled. */
export async function playMorse(morse: string, audio: AudioContext, stop: AbortSignal) {
  for (const character of morse) {
    if (stop.aborted) return;
    const beat = beats.get(character);
    if (!beat) continue;
    if (beat.toneMs) startTone(audio, beat.toneMs);
    await new Promise((resolve) => setTimeout(resolve, beat.waitMs));
  }
}

function startTone(audio: AudioContext, durationMs: number) {
  const oscillator = audio.createOscillator();
  oscillator.frequency.value = PITCH_HZ;
  oscillator.connect(audio.destination);
  oscillator.start();
  oscillator.stop(audio.currentTime + durationMs / 1000);
}
