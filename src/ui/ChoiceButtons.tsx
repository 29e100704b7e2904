import type {ReactNode} from 'react';

export type Choice = {key: string | number; label: ReactNode};

type Props<C extends Choice> = {
  choices: readonly C[];
  /** May hold for several, where the buttons are switches of their own. */
  isChosen: (choice: C) => boolean;
  /** Also runs for a choice that is already chosen. */
  onPress: (choice: C) => void;
  /**
   * For long labels, which then wrap inside their buttons: "row" keeps all side by side, "pairs" sets two to a row
   * where the form is narrow. Otherwise each label keeps one line, and the row wraps.
   */
  layout?: 'row' | 'pairs';
};

/** A row of buttons, of which the chosen ones stay pressed. */
export const ChoiceButtons = <C extends Choice>({choices, isChosen, onPress, layout}: Props<C>) => (
  <div className="mode-switch" data-layout={layout}>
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
