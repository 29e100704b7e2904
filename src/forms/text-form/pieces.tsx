/**
 * The upper blocks of a text tool: mode switch, input, and the row under the input. Notice, result and note follow.
 * They hold no state; each shows what the form gives it. A button that vanishes when pressed hands the focus on.
 */

import {type ComponentProps, type MouseEvent, type ReactNode, useRef} from 'react';
import texts from '#texts/lib';
import {Button} from '../../ui/Button.tsx';
import {type Choice, ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {TextAreaField} from '../../ui/fields.tsx';

type ModeSwitchProps<Mode> = {modes: readonly Mode[]; selected: Mode; onSelect: (mode: Mode) => void};

export const ToolModeSwitch = <Mode extends Choice>({modes, selected, onSelect}: ModeSwitchProps<Mode>) => (
  <ChoiceButtons layout="row" choices={modes} isChosen={({key}) => key === selected.key} onPress={onSelect} />
);

/** Every character counts here, so a phone's keyboard must not improve on what is typed. */
export const ToolTextInput = (area: Omit<ComponentProps<typeof TextAreaField>, 'id'> & {id?: string}) => (
  <TextAreaField id="input" autoCapitalize="off" autoCorrect="off" {...area} />
);

type ActionRowProps = {label: string; onAction: () => void; onSwap?: () => void; children?: ReactNode};

/** Under the input of a form that converts at the press of a button. `children` stand at the row's end. */
export function ToolActionRow({label, onAction, onSwap, children}: ActionRowProps) {
  const actionButton = useRef<HTMLButtonElement>(null);
  const swap = () => {
    onSwap?.();
    actionButton.current?.focus();
  };
  return (
    <div className="action-row">
      <Button ref={actionButton} onClick={onAction}>
        {label}
      </Button>
      {onSwap && (
        <Button variant="secondary" onClick={swap}>
          {texts.swap}
        </Button>
      )}
      {children}
    </div>
  );
}

type LiveHintProps = {hint?: string; clearLabel?: string; onClear?: () => void; onSwap?: () => void};

/** Under the input of a form that converts while one types. */
export function ToolLiveHint({hint = texts.liveHint, clearLabel = texts.clear, onClear, onSwap}: LiveHintProps) {
  const clear = ({currentTarget}: MouseEvent) => {
    onClear?.();
    currentTarget.closest('.tool-form')?.querySelector<HTMLElement>('.field-input')?.focus();
  };
  return (
    <div className="hint-row">
      <span>{hint}</span>
      {onClear && (
        <Button variant="secondary" small onClick={clear}>
          {clearLabel}
        </Button>
      )}
      {onSwap && (
        <Button variant="secondary" small onClick={onSwap}>
          {texts.swap}
        </Button>
      )}
    </div>
  );
}
