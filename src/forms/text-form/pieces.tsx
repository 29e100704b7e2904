/**
 * The blocks of which the text tools are stacked: mode switch, input, a row under the input, error, result, note.
 * They hold no state; each shows what the form gives it.
 */
import type {ReactNode} from 'react';
import texts from '#texts/lib';
import {useCopy} from '../../files/use-copy.ts';

type Choice = {key: string; label: string};
type ModeSwitchProps<Mode extends Choice> = {
  modes: readonly Mode[];
  selected: Mode;
  onSelect: (mode: Mode) => void;
};

export function ToolModeSwitch<Mode extends Choice>({modes, selected, onSelect}: ModeSwitchProps<Mode>) {
  return (
    <div className="mode-switch">
      {modes.map((mode) => (
        <button
          key={mode.key}
          type="button"
          className="mode-button"
          aria-pressed={mode.key === selected.key}
          onClick={() => onSelect(mode)}
        >
          {mode.label}
        </button>
      ))}
    </div>
  );
}

type TextInputProps = {
  /** Where none is shown, the placeholder names the field. */
  label?: string;
  placeholder: string;
  rows: number;
  value: string;
  onChange: (value: string) => void;
};

export function ToolTextInput({label, placeholder, rows, value, onChange}: TextInputProps) {
  return (
    <div className="field">
      {label && (
        <label className="field-label" htmlFor="input">
          {label}
        </label>
      )}
      <textarea
        id="input"
        className="field-input"
        aria-label={label ? undefined : placeholder}
        placeholder={placeholder}
        rows={rows}
        spellCheck={false}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      />
    </div>
  );
}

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

export const ToolErrorNotice = ({message}: {message: string}) =>
  message && (
    <p className="error-notice" role="alert">
      {message}
    </p>
  );

type CopyButtonProps = {
  text: string;
  /** Tells the buttons of one form apart. */
  copyKey: string;
  /** What `useCopy` gives; the buttons of one form share it, so that only the last one reads "copied". */
  clipboard: ReturnType<typeof useCopy>;
  label?: string;
};

export function CopyButton({text, copyKey, clipboard, label = texts.copy}: CopyButtonProps) {
  const isCopied = clipboard.isCopied(copyKey);
  return (
    <button
      type="button"
      className="app-button app-button-secondary app-button-small"
      data-copied={isCopied}
      onClick={() => clipboard.copy(text, copyKey).catch(() => {})} // the button then simply doesn't say "copied"
    >
      {isCopied ? texts.copied : label}
    </button>
  );
}

export function ToolResultCard({heading, output}: {heading: string; output: string}) {
  const clipboard = useCopy();
  if (!output) return null;
  return (
    <section className="result-card" aria-live="polite">
      <div className="result-heading">
        <h3>{heading}</h3>
        <CopyButton text={output} copyKey="result" clipboard={clipboard} />
      </div>
      <pre className="result-text">{output}</pre>
    </section>
  );
}

export const LocalProcessingNote = ({note = texts.processedLocally}: {note?: string}) => (
  <p className="local-note">{note}</p>
);
