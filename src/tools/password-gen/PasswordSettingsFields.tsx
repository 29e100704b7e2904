import texts from '#texts/tools/password-gen';
import {fillText} from '../../lib/fill-text.ts';
import {Field, SelectField} from '../../ui/fields.tsx';
import {PASSWORD_CLASSES, type PasswordSettings, SYMBOL_SETS, type SymbolSet} from './passwords.ts';

const MIN_LENGTH = 6;
const MAX_LENGTH = 64;

/** The same in every language. */
const CLASS_LABELS = {lowercase: 'Lowercase', uppercase: 'Uppercase', numbers: 'Numbers', symbols: 'Symbols'};

type Props = {settings: PasswordSettings; onChange: (change: Partial<PasswordSettings>) => void};

export const PasswordSettingsFields = (props: Props) => (
  <div>
    <LengthSlider {...props} />
    <ClassChoice {...props} />
    {props.settings.classes.symbols && <SymbolSetChoice {...props} />}
  </div>
);

const LengthSlider = ({settings: {length}, onChange}: Props) => (
  <Field id="password-length" label={fillText(texts.length, {length})}>
    <input
      id="password-length"
      type="range"
      min={MIN_LENGTH}
      max={MAX_LENGTH}
      autoComplete="off"
      value={length}
      onChange={(event) => onChange({length: event.target.valueAsNumber})}
    />
    <div className="field-help password-length-marks" aria-hidden="true">
      <span>{MIN_LENGTH}</span>
      <span>{MAX_LENGTH}</span>
    </div>
  </Field>
);

const ClassChoice = ({settings: {classes}, onChange}: Props) => (
  <div className="password-classes" lang="en">
    {PASSWORD_CLASSES.map((name) => (
      <label key={name} className="field-check">
        <input
          type="checkbox"
          autoComplete="off"
          checked={classes[name]}
          onChange={(event) => onChange({classes: {...classes, [name]: event.target.checked}})}
        />
        {CLASS_LABELS[name]}
      </label>
    ))}
  </div>
);

const SymbolSetChoice = ({settings: {symbolSet}, onChange}: Props) => (
  <div className="field">
    <SelectField
      id="symbol-range"
      label={texts.symbolSet}
      autoComplete="off"
      aria-describedby="symbol-range-preview"
      value={symbolSet}
      onChange={(chosen) => onChange({symbolSet: chosen as SymbolSet})}
    >
      <option value="common">{texts.symbolSets.common}</option>
      <option value="extended">{texts.symbolSets.extended}</option>
    </SelectField>
    <p id="symbol-range-preview" className="field-help">
      {texts.available}
      <code>{SYMBOL_SETS[symbolSet]}</code>
    </p>
  </div>
);
