/*
 * Draws the controls for password length, character classes and symbol set. They hold no state:
 * each shows a value from settings and reports an edit through onChange as a partial change, which
 * the owner merges and passes back down. The symbol set choice depends on the class choice and is
 * present only while symbols are ticked.
 */
import texts from '#texts/tools/password-gen';
import {fillText} from '../../lib/fill-text.ts';
import {CheckField, ChoiceSelect, SliderField} from '../../ui/fields.tsx';
import {PASSWORD_CLASSES, type PasswordSettings, SYMBOL_SETS} from './passwords.ts';

/**
 * Both bounds limit the slider and are also printed under it, so the marks cannot drift from the
 * real range.
 */
const MIN_LENGTH = 6;
const MAX_LENGTH = 64;

/** The same in every language. */
const CLASS_LABELS = {lowercase: 'Lowercase', uppercase: 'Uppercase', numbers: 'Numbers', symbols: 'Symbols'};

/**
 * as const keeps the keys as the literals 'common' and 'extended' instead of plain strings, so a
 * chosen key fits the symbolSet setting.
 */
const symbolSets = (['common', 'extended'] as const).map((key) => ({key, label: texts.symbolSets[key]}));

/**
 * The form merges a change with a shallow spread, so a top-level field that is sent replaces the
 * old one whole, and fields left out keep their value.
 */
type Props = {settings: PasswordSettings; onChange: (change: Partial<PasswordSettings>) => void};

/**
 * Unticking symbols removes the symbol set choice but leaves symbolSet in the settings, so the
 * earlier choice is back when symbols are ticked again.
 */
export const PasswordSettingsFields = (props: Props) => (
  <div>
    <LengthSlider {...props} />
    <ClassChoice {...props} />
    {props.settings.classes.symbols && <SymbolSetChoice {...props} />}
  </div>
);

/**
 * The length inside onChange is the slider's new value and hides the outer one, which is the
 * current setting. The printed marks are hidden from screen readers.
 */
const LengthSlider = ({settings: {length}, onChange}: Props) => (
  <SliderField
    id="password-length"
    label={fillText(texts.length, {length})}
    min={MIN_LENGTH}
    max={MAX_LENGTH}
    value={length}
    onChange={(length) => onChange({length})}
  >
    <div className="field-help password-length-marks" aria-hidden="true">
      <span>{MIN_LENGTH}</span>
      <span>{MAX_LENGTH}</span>
    </div>
  </SliderField>
);

/**
 * Sends all classes with one replaced, because a change holding just the edited class would wipe
 * out the others in the shallow merge. Unticking numbers in the start settings sends lowercase,
 * uppercase and symbols as true and numbers as false. The labels are English in every language,
 * hence lang="en".
 */
const ClassChoice = ({settings: {classes}, onChange}: Props) => (
  <div className="password-classes" lang="en">
    {PASSWORD_CLASSES.map((name) => (
      <CheckField
        key={name}
        label={CLASS_LABELS[name]}
        checked={classes[name]}
        onChange={(isChosen) => onChange({classes: {...classes, [name]: isChosen}})}
      />
    ))}
  </div>
);

/**
 * The preview prints the symbols of the selected set. Its id must stay equal to the
 * aria-describedby value, which ties it to the select for screen readers.
 */
const SymbolSetChoice = ({settings: {symbolSet}, onChange}: Props) => (
  <div className="field">
    <ChoiceSelect
      id="symbol-range"
      label={texts.symbolSet}
      aria-describedby="symbol-range-preview"
      choices={symbolSets}
      value={symbolSet}
      onChange={(symbolSet) => onChange({symbolSet})}
    />
    <p id="symbol-range-preview" className="field-help">
      {texts.available}
      <code>{SYMBOL_SETS[symbolSet]}</code>
    </p>
  </div>
);
