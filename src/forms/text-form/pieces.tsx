/**
 * The upper blocks of a text tool: mode switch, input, and the row under the input. Notice, result and note follow.
 * They hold no state; each shows what the form gives it.
 */
import type {ComponentProps, ReactNode} from 'react';
import texts from '#texts/lib';
import {type Choice, ChoiceButtons} from '../ChoiceButtons.tsx';
import {TextAreaField} from '../fields.tsx';

type ModeSwitchProps<Mode> = {modes: readonly Mode[]; selected: Mode; onSelect: (mode: Mode) => void};

export const ToolModeSwitch = <Mode extends Choice>({modes, selected, onSelect}: ModeSwitchProps<Mode>) => (
  <ChoiceButtons choices={modes} isChosen={({key}) => key === selected.key} onPress={onSelect} />
);

export const ToolTextInput = (props: Omit<ComponentProps<typeof TextAreaField>, 'id'>) => (
  <TextAreaField id="input" {...props} />
);

/** Under the input of a form that converts at the press of a button. `children` stand at the row's end. */
export function ToolActionRow(props: {label: string; onAction: () => void; onSwap?: () => void; children?: ReactNode}) {
  return (
    <div className="action-row">
      <button type="button" className="app-button" onClick={props.onAction}>
        {props.label}
      </button>
      {props.onSwap && (
        <button type="button" className="app-button app-button-secondary" onClick={props.onSwap}>
          {texts.swap}
        </button>
      )}
      {props.children}
    </div>
  );
}

/** Under the input of a form that converts while one types. */
export function ToolLiveHint({
  hint = texts.liveHint,
  onClear,
  onSwap,
}: {
  hint?: string;
  onClear?: () => void;
  onSwap?: () => void;
}) {
  return (
    <div className="hint-row">
      <span>{hint}</span>
      {onClear && (
        <button type="button" className="app-button app-button-secondary app-button-small" onClick={onClear}>
          {texts.clear}
        </button>
      )}
      {onSwap && (
        <button type="button" className="app-button app-button-secondary app-button-small" onClick={onSwap}>
          {texts.swap}
        </button>
      )}
    </div>
  );
}
