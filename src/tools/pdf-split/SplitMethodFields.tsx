import texts from '#texts/tools/pdf-split';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {Field, FieldGroup} from '../../ui/fields.tsx';
import {selectedOnPress} from '../../ui/selected-on-press.ts';
import type {SplitMethod} from './use-pdf-split.ts';

const modes = (['pages', 'ranges'] as const).map((key) => ({key, label: texts.method[key]}));

type Props = {method: SplitMethod; disabled: boolean; onChange: (method: SplitMethod) => void};

export const SplitMethodFields = ({method, disabled, onChange}: Props) => (
  <>
    <FieldGroup legend={texts.method.legend} disabled={disabled}>
      <ChoiceButtons
        choices={modes}
        isChosen={({key}) => key === method.splitMode}
        onPress={({key}) => key !== method.splitMode && onChange({...method, splitMode: key})}
      />
    </FieldGroup>
    {method.splitMode === 'ranges' && (
      <Field id="pdf-ranges" label={texts.ranges.label}>
        <CodeInput
          id="pdf-ranges"
          aria-describedby="pdf-ranges-help"
          placeholder={texts.ranges.placeholder}
          value={method.rangeText}
          disabled={disabled}
          onChange={(rangeText) => onChange({...method, rangeText})}
          {...selectedOnPress}
        />
        <p id="pdf-ranges-help" className="field-help">
          {texts.ranges.help}
        </p>
      </Field>
    )}
  </>
);
