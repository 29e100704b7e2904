import {Field, SelectField} from '../../../ui/fields.tsx';
import type {ScenarioInput} from '../calculators/scenario.ts';
import {NumberInput} from './NumberInput.tsx';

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
  const field = {id, value, 'aria-describedby': described || undefined};
  return (
    <Field id={id} label={input.label}>
      <div className="calculator-amount">
        {input.inputType === 'date' ? (
          <input type="date" autoComplete="off" {...field} onChange={(event) => onChange(event.target.value)} />
        ) : (
          <NumberInput
            mayBeNegative={input.min === undefined}
            min={input.min}
            max={input.max}
            step={input.step}
            placeholder={input.placeholder}
            {...field}
            onChange={onChange}
          />
        )}
        {input.unit && <span id={`${id}-unit`}>{input.unit}</span>}
      </div>
    </Field>
  );
}
