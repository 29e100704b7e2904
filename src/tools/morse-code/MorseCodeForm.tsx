import words from '#texts/lib';
import texts from '#texts/tools/morse-code';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {Button} from '../../ui/Button.tsx';
import {decodeMorseText, encodeMorseText} from './morse-code.ts';
import {useMorsePlayer} from './use-morse-player.ts';
import './morse-code.css';

const modes = [
  {
    key: 'encode',
    ...words.encode,
    ...texts.encode,
    action: words.encode.label,
    keepsWordsWhole: true,
    convert: encodeMorseText,
  },
  {key: 'decode', ...texts.decode, action: words.decode.label, convert: decodeMorseText},
];

export function MorseCodeForm() {
  const {isPlaying, play, stop} = useMorsePlayer();
  return (
    <ActionTextForm
      modes={modes}
      rows={5}
      canSwap
      resultButton={({mode, input, output}) => (
        <Button
          variant="secondary"
          className="morse-playback"
          data-playing={isPlaying}
          data-other-label={isPlaying ? texts.play : texts.stop}
          onClick={isPlaying ? stop : () => play(mode.key === 'encode' ? output : input)}
        >
          {isPlaying ? texts.stop : texts.play}
        </Button>
      )}
    />
  );
}
