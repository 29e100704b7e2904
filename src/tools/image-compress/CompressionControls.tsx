/** The compressor's settings. Those of the mode that isn't shown are kept for when the user comes back to it. */
import texts from '#texts/tools/image-compress';
import type {OutputFormat} from '../../files/output-formats.ts';
import {FormatButtons, QualitySlider} from '../../forms/image-form/pieces.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {Field, FieldGroup} from '../../ui/fields.tsx';
import {selectedOnPress} from '../../ui/selected-on-press.ts';
import type {CompressionSettings} from './compress-image.ts';
import {customTargetBytes, formatImageSize, MAX_TARGET_KILOBYTES} from './image-sizes.ts';

/**
 * What the user has set, in the form the controls need; `targetBytes` and the workspace turn it
 * into a request.
 */
export type Choices = {
  mode: CompressionSettings['mode'];
  /** A preset's kilobytes, or "custom". */
  limit: string;
  /**
   * The field's raw text, kept even when it is no valid limit, so that typing isn't interfered
   * with.
   */
  customLimit: string;
  format: OutputFormat;
  /**
   * A fraction, not a percentage: 0.7 is shown as 70%.
   */
  quality: number;
};

export const initialChoices: Choices = {
  mode: 'target',
  limit: '500',
  customLimit: '',
  format: 'image/jpeg',
  quality: 0.7,
};

/**
 * Null when the text gives no usable limit. A preset goes through the same conversion as typed
 * text, so the preset "500" and a custom "500" give the same bytes.
 */
export const targetBytes = ({limit, customLimit}: Choices) =>
  customTargetBytes(limit === 'custom' ? customLimit : limit);

/**
 * `as const` keeps the keys as literals; as plain strings they wouldn't fit `mode` in `onChange`.
 */
const modes = [
  {key: 'target', label: texts.target},
  {key: 'quality', label: texts.manual},
] as const;

/**
 * Each label is computed from the bytes its key stands for, so a button can't promise another
 * limit than the one applied.
 */
const limits = [
  ...['200', '500', '1000'].map((key) => ({key, label: formatImageSize(customTargetBytes(key)!)})),
  {key: 'custom', label: texts.custom},
];

/**
 * `onChange` gets only the fields that change, and the owner of the choices merges them into the
 * rest.
 */
type Props = {choices: Choices; onChange: (changes: Partial<Choices>) => void};

export const CompressionControls = ({choices, onChange}: Props) => (
  <>
    <FieldGroup legend={texts.mode}>
      <ChoiceButtons
        choices={modes}
        isChosen={({key}) => key === choices.mode}
        onPress={({key}) => onChange({mode: key})}
      />
    </FieldGroup>
    {choices.mode === 'target' ? (
      <LimitControls choices={choices} onChange={onChange} />
    ) : (
      <QualityControls choices={choices} onChange={onChange} />
    )}
  </>
);

/**
 * Offers no format, since `compressImage` encodes to JPEG whenever it works towards a target.
 */
const LimitControls = ({choices, onChange}: Props) => (
  <FieldGroup legend={texts.limit}>
    <ChoiceButtons
      choices={limits}
      isChosen={({key}) => key === choices.limit}
      onPress={({key}) => onChange({limit: key})}
    />
    {choices.limit === 'custom' && <CustomLimitField choices={choices} onChange={onChange} />}
    <p className="field-help">{texts.jpeg}</p>
  </FieldGroup>
);

/**
 * Asks `targetBytes`, as the request does, so the field is marked invalid in just those cases
 * where a target yields no request.
 */
function CustomLimitField({choices, onChange}: Props) {
  const isInvalid = targetBytes(choices) === null;
  return (
    <Field id="compression-limit" label={texts.enter}>
      <input
        id="compression-limit"
        className="field-input"
        type="number"
        autoComplete="off"
        inputMode="numeric"
        min={1}
        max={MAX_TARGET_KILOBYTES}
        step={1}
        value={choices.customLimit}
        aria-invalid={isInvalid}
        aria-describedby={isInvalid ? 'compression-limit-help' : undefined}
        onChange={(event) => onChange({customLimit: event.target.value})}
        {...selectedOnPress}
      />
      {isInvalid && (
        <p id="compression-limit-help" className="field-help">
          {texts.range}
        </p>
      )}
    </Field>
  );
}

/**
 * PNG is lossless and a canvas ignores the quality for it, so the slider goes, while the chosen
 * value stays for the other formats. The label is rounded because 0.29 × 100 comes out as
 * 28.999999999999996.
 */
const QualityControls = ({choices: {format, quality}, onChange}: Props) => (
  <>
    <FormatButtons legend={texts.format} format={format} onPress={(next) => onChange({format: next})} />
    {format !== 'image/png' && (
      <QualitySlider
        id="compression-quality"
        label={`${texts.quality} · ${Math.round(quality * 100)}%`}
        min={0.1}
        value={quality}
        onChange={(next) => onChange({quality: next})}
      />
    )}
  </>
);
