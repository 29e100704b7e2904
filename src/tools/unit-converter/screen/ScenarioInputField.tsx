import {Field, SelectField} from '../../../ui/fields.tsx';
import type {ScenarioInput} from '../calculators/scenario.ts';
import {keepDecimalComma} from './decimal-comma.ts';

type Props = {input: ScenarioInput; value: string; onChange: (value: string) => void};

const fieldId = (input: ScenarioInput) => `scenario-${input.id}`;

export function ScenarioInputField(props: Props) {
  const {input} = props;
  return (
    <div className="field">
      {input.options ? <ChoiceField {...props} /> : <TypedField {...props} />}
      {input.description && (
        <p id={`${fieldId(input)}-help`} className="field-help">
          {input.description}
        </p>
      )}
    </div>
  );
}

const ChoiceField = ({input, value, onChange}: Props) => (
  <SelectField
    id={fieldId(input)}
    label={input.label}
    aria-describedby={input.description && `${fieldId(input)}-help`}
    value={value}
    onChange={onChange}
  >
    {/* An address may name a choice that doesn't exist. The first one would seem chosen, and couldn't be chosen. */}
    {!input.options?.some((option) => option.value === value) && <option value={value} disabled />}
    {input.options?.map((option) => (
      <option key={option.value} value={option.value}>
        {option.label}
      </option>
    ))}
  </SelectField>
);

/** The limits only guide the field's arrows; it is the run that refuses a value. */
function TypedField({input, value, onChange}: Props) {
  const id = fieldId(input);
  const described = [input.unit && `${id}-unit`, input.description && `${id}-help`].filter(Boolean).join(' ');
  return (
    <Field id={id} label={input.label}>
      <div className="calculator-amount">
        <input
          id={id}
          type={input.inputType ?? 'number'}
          inputMode={input.inputType === 'date' ? undefined : 'decimal'}
          min={input.min}
          max={input.max}
          step={input.step ?? 'any'}
          placeholder={input.placeholder}
          aria-describedby={described || undefined}
          value={value}
          onBeforeInput={keepDecimalComma}
          onChange={(event) => onChange(event.target.value)}
        />
        {input.unit && <span id={`${id}-unit`}>{input.unit}</span>}
      </div>
    </Field>
  );
}
