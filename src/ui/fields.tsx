/**
 * Fields with their labels. What a component doesn't name goes to its element.
 *
 * All say `autoComplete="off"`: a browser would else write what was typed to its own files, to put it back after a
 * restart, and a reload would bring back some choices without their texts.
 */
import {ChevronDown} from 'lucide-react';
import type {ComponentProps, ReactNode} from 'react';
import {selectedOnPress} from './selected-on-press.ts';
import {useLongTextField} from './use-long-text-field.ts';

type FieldProps<Element extends 'input' | 'textarea' | 'select'> = Omit<ComponentProps<Element>, 'onChange'> & {
  id: string;
  label?: ReactNode;
  onChange: (value: string) => void;
};

/** `children` hold the control that bears `id`. */
export const Field = ({id, label, children}: {id: string; label?: ReactNode; children: ReactNode}) => (
  <div className="field">
    {label && (
      <label className="field-label" htmlFor={id}>
        {label}
      </label>
    )}
    {children}
  </div>
);

/** Controls that answer one question together. */
export const FieldGroup = ({legend, children, ...group}: ComponentProps<'fieldset'> & {legend: ReactNode}) => (
  <fieldset className="field-group" {...group}>
    <legend>{legend}</legend>
    {children}
  </fieldset>
);

export const InputField = ({label, onChange, className = '', ...input}: FieldProps<'input'>) => (
  <Field id={input.id} label={label}>
    <input
      className={`field-input ${className}`.trim()}
      autoComplete="off"
      spellCheck={false}
      // Firefox and WebKit let a letter into a number field, and then say that it is empty.
      onChange={({target}) => target.validity.badInput || onChange(target.value)}
      {...(input.type === 'number' && selectedOnPress)}
      {...input}
    />
  </Field>
);

type TextAreaProps = Omit<FieldProps<'textarea'>, 'ref' | 'onPaste'> & {value: string};

/** Where no label is shown, the placeholder names the field. */
export const TextAreaField = ({label, value, onChange, className = '', ...area}: TextAreaProps) => (
  <Field id={area.id} label={label}>
    <textarea
      className={`field-input ${className}`.trim()}
      aria-label={label ? undefined : area.placeholder}
      autoComplete="off"
      spellCheck={false}
      onChange={(event) => onChange(event.target.value)}
      {...useLongTextField(value)}
      {...area}
    />
  </Field>
);

export const SelectField = ({label, onChange, ...select}: FieldProps<'select'>) => (
  <Field id={select.id} label={label}>
    <div className="field-select">
      <select autoComplete="off" onChange={(event) => onChange(event.target.value)} {...select} />
      <ChevronDown size={18} />
    </div>
  </Field>
);

type ChoiceSelectProps<Key> = Omit<FieldProps<'select'>, 'value' | 'onChange' | 'children'> & {
  choices: readonly {key: Key; label: string}[];
  value: Key;
  onChange: (key: Key) => void;
};

/** A list of fixed choices. It answers with the chosen key itself, not with the text that the element makes of it. */
export const ChoiceSelect = <Key extends string | number>({choices, onChange, ...select}: ChoiceSelectProps<Key>) => (
  <SelectField onChange={(chosen) => onChange(choices.find(({key}) => String(key) === chosen)!.key)} {...select}>
    {choices.map(({key, label}) => (
      <option key={key} value={key}>
        {label}
      </option>
    ))}
  </SelectField>
);

type CheckProps = Omit<ComponentProps<'input'>, 'onChange'> & {label: string; onChange: (checked: boolean) => void};

export const CheckField = ({label, onChange, ...box}: CheckProps) => (
  <label className="field-check">
    <input type="checkbox" autoComplete="off" onChange={(event) => onChange(event.target.checked)} {...box} />
    {label}
  </label>
);

type SliderProps = Omit<FieldProps<'input'>, 'onChange'> & {onChange: (value: number) => void};

/** `children` stand under the track. */
export const SliderField = ({label, onChange, children, ...slider}: SliderProps) => (
  <Field id={slider.id} label={label}>
    <input type="range" autoComplete="off" onChange={(event) => onChange(event.target.valueAsNumber)} {...slider} />
    {children}
  </Field>
);
