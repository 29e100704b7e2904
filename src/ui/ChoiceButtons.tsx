import type {ReactNode} from 'react';

export type Choice = {key: string | number; label: ReactNode};

type Props<C extends Choice> = {
  choices: readonly C[];
  /** May hold for several, where the buttons are switches of their own. */
  isChosen: (choice: C) => boolean;
  /** Also runs for a choice that is already chosen. */
  onPress: (choice: C) => void;
};

/** A row of buttons, of which the chosen ones stay pressed. */
export const ChoiceButtons = <C extends Choice>({choices, isChosen, onPress}: Props<C>) => (
  <div className="mode-switch">
    {choices.map((choice) => (
      <button
        key={choice.key}
        type="button"
        className="mode-button"
        aria-pressed={isChosen(choice)}
        onClick={() => onPress(choice)}
      >
        {choice.label}
      </button>
    ))}
  </div>
);
