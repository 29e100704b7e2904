/** What the screens of the four image tools are made of. */

import type {ReactNode} from 'react';
import fileTexts from '#texts/files';
import texts from '#texts/forms/image-form';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {type OutputFormat, outputFormats} from '../../files/output-formats.ts';
import type {ImageOutput} from '../../files/use-image-output.ts';
import {fillText} from '../../lib/fill-text.ts';
import {Button} from '../../ui/Button.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {FieldGroup, InputField, SliderField} from '../../ui/fields.tsx';
import {useKeptFocus} from '../../ui/use-kept-focus.ts';
import './image-form.css';

export const ImageForm = ({children}: {children: ReactNode}) => <div className="tool-form image-form">{children}</div>;

export const formatChoices = Object.entries(outputFormats).map(([key, {label}]) => ({key: key as OutputFormat, label}));

type FormatButtonsProps = {legend: string; format: OutputFormat; onPress: (format: OutputFormat) => void};

export const FormatButtons = ({legend, format, onPress}: FormatButtonsProps) => (
  <FieldGroup legend={legend}>
    <ChoiceButtons choices={formatChoices} isChosen={({key}) => key === format} onPress={({key}) => onPress(key)} />
  </FieldGroup>
);

type NumberProps = {id: string; label: string; value: number; min: number; onChange: (value: number) => void};

export const QualitySlider = (slider: NumberProps & {disabled?: boolean}) => (
  <SliderField max={1} step={0.05} {...slider} />
);

/** An empty field counts as 0 and is filled again at once; the new number is selected, so that typing replaces it. */
export const PixelField = ({value, onChange, ...field}: NumberProps & {max?: number}) => (
  <InputField
    type="number"
    inputMode="numeric"
    value={value}
    onChange={(text) => onChange(Number(text))}
    onInput={({currentTarget: input}) => {
      if (input.value === '' && !input.validity.badInput) queueMicrotask(() => input.select());
    }}
    {...field}
  />
);

type RunButtonProps = {
  /** Once there is a result, saving it is the next step and this button stands back. */
  isNext: boolean;
  disabled: boolean;
  onClick: () => void;
  children: ReactNode;
};

export const RunButton = ({isNext, ...button}: RunButtonProps) => (
  <div ref={useKeptFocus(button.disabled)} className="action-row">
    <Button variant={isNext ? 'primary' : 'secondary'} {...button} />
  </div>
);

/** `format` is what was asked for; a device that can't write it answers with another. */
export const ImageOutputActions = ({output, format}: {output: ImageOutput; format: OutputFormat}) => (
  <>
    {output.blob.type !== format && (
      <p className="form-note">{fillText(texts.otherFormat, {format: output.formatLabel})}</p>
    )}
    <FileOutputActions output={output} saveLabel={fileTexts.saveImage} shareLabel={fileTexts.shareImage} />
  </>
);
