import {type ClipboardEvent, type ComponentProps, type InputEvent, useRef, useState} from 'react';
import {selectedOnPress} from '../../../ui/selected-on-press.ts';
import {UNREADABLE} from './converter-state.ts';
import {numberSigns, readGrouped, readNumber} from './read-number.ts';

type Props = Omit<ComponentProps<'input'>, 'value' | 'onChange'> & {
  value: string;
  onChange: (value: string) => void;
  mayBeNegative: boolean;
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** With one of these at its end a number is only begun. */
const NEEDS_MORE = /([-+.,e]|\s\d{0,2})$/i;

/**
 * A number field that never passes on another number than was meant.
 *
 * Browsers disagree on commas: some drop them without a word, so that 12,5 becomes 125, and some go by their own
 * language, not the page's. So what is typed is read here as well, and where the field reads it otherwise, neither is
 * trusted until the next edit. Grouped thousands and what is pasted are entered as every field reads them.
 */
export function NumberInput({value, onChange, mayBeNegative, step = 'any', ...input}: Props) {
  /** What the field itself holds while its text can't be read. */
  const [held, setHeld] = useState('');
  /** The text as it was typed, while the field's value is still the one that came of it. */
  const typed = useRef({text: '', value: ''});

  const pass = (field: HTMLInputElement, isReadable: boolean) => {
    setHeld(field.value);
    onChange(isReadable ? field.value : UNREADABLE);
  };

  const type = (event: InputEvent<HTMLInputElement>) => {
    const {currentTarget: field, data} = event;
    const {decimal, browser} = numberSigns();
    const before = field.value === typed.current.value ? typed.current.text : field.value.replace('.', decimal);
    if (data === ',' && decimal === ',' && browser !== ',') {
      event.preventDefault();
      enter('.');
    }
    typed.current = {text: before + data, value: field.value};
  };

  const read = ({currentTarget: field, nativeEvent}: InputEvent<HTMLInputElement>) => {
    const {data} = nativeEvent;
    const {text, value} = typed.current;
    const {badInput} = field.validity;
    // Else it was put into the middle, or in place of what was selected.
    const isAppended =
      data?.length === 1 && (badInput || (field.value.startsWith(value) && digitsOf(field.value) === digitsOf(text)));
    const signs = numberSigns();
    const grouped = isAppended ? readGrouped(text, signs) : undefined;
    typed.current = {
      text: isAppended ? text : field.value.replace('.', signs.decimal),
      value: grouped ?? field.value,
    };
    if (grouped) return onChange(grouped);
    if (badInput) return pass(field, NEEDS_MORE.test(typed.current.text));
    const isDoubtful = isAppended && /[.,]\d/.test(text);
    pass(field, !isDoubtful || Number(readNumber(text, signs)) === Number(field.value));
  };

  const paste = (event: ClipboardEvent<HTMLInputElement>) => {
    event.preventDefault();
    const number = readNumber(event.clipboardData.getData('text'), numberSigns());
    if (number) enter(number);
    else pass(event.currentTarget, false);
  };

  return (
    <input
      type="number"
      // An iPhone's decimal keypad has no minus sign.
      inputMode={mayBeNegative ? undefined : 'decimal'}
      step={step}
      autoComplete="off"
      value={Number.isNaN(Number(value)) ? held : value}
      onBeforeInput={type}
      onInput={read}
      onPaste={paste}
      {...selectedOnPress}
      {...input}
    />
  );
}

/** A number field has no other way to write at its caret. */
const enter = (text: string) => document.execCommand('insertText', false, text);
