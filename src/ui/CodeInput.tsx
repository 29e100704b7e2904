import type {ComponentProps} from 'react';
import './code-input.css';

type Props = Omit<ComponentProps<'input'>, 'onChange' | 'className'> & {onChange?: (value: string) => void};

/** One line for a number or a code: in monospace, and safe from a keyboard that corrects words. It brings no label. */
export const CodeInput = ({onChange, ...input}: Props) => (
  <input
    className="field-input code-input"
    autoCapitalize="none"
    autoComplete="off"
    autoCorrect="off"
    spellCheck={false}
    onChange={(event) => onChange?.(event.target.value)}
    {...input}
  />
);
