import {ArrowLeftRight, Sigma} from 'lucide-react';
import texts from '#texts/tools/unit-converter';
import {fillText} from '../../../lib/fill-text.ts';
import {ChoiceSelect} from '../../../ui/fields.tsx';
import {ToolErrorNotice} from '../../../ui/notices.tsx';
import {useBroughtToTop} from '../../../ui/use-brought-to-top.ts';
import {digitsToShow} from '../calculators/number-texts.ts';
import {convertUnit} from '../catalog/convert-unit.ts';
import {formatConverterNumber} from '../l10n/converter.ts';
import {type ConverterState, currentCategory, swapUnits} from './converter-state.ts';
import {NumberInput} from './NumberInput.tsx';
import {conversionOutcome} from './outcomes.ts';
import {PanelHeading, type PanelProps} from './pieces.tsx';

/** More figures than fit a small phone's line in large type. */
const isLong = (number: string) => number.length > 13;

const writeAmount = (value: number) => formatConverterNumber(value, digitsToShow(value));

export function UnitPanel({state, onEdit}: PanelProps) {
  const category = currentCategory(state);
  const {value, error} = conversionOutcome(state);
  return (
    <section
      ref={useBroughtToTop('.converter-boxes, [role="alert"]')}
      className="converter-panel"
      aria-label={texts.unitWorkspace}
    >
      <PanelHeading
        icon={<ArrowLeftRight size={18} />}
        title={fillText(texts.unitHeading, {category: category.label})}
        description={category.description}
      />
      <div className="converter-boxes">
        <SourceBox state={state} onEdit={onEdit} />
        <button
          type="button"
          className="converter-swap"
          aria-label={texts.swap}
          onClick={() => onEdit(swapUnits(state, value))}
        >
          <ArrowLeftRight size={18} />
        </button>
        <TargetBox state={state} onEdit={onEdit} shown={value === undefined ? '—' : writeAmount(value)} />
      </div>
      <ToolErrorNotice message={error} />
      {value !== undefined && <OneUnitLine state={state} />}
    </section>
  );
}

const unitChoices = (state: ConverterState) =>
  currentCategory(state).units.map(({id, label, symbol}) => ({
    key: id,
    label: fillText(texts.unitOption, {unit: label, symbol}),
  }));

const SourceBox = ({state, onEdit}: PanelProps) => (
  <div className="converter-box">
    <label className="field-label" htmlFor="source-quantity">
      {texts.from}
    </label>
    <NumberInput
      id="source-quantity"
      mayBeNegative={state.selectedGroupId === 'temperature'}
      data-long={isLong(state.sourceValue)}
      value={state.sourceValue}
      onChange={(sourceValue) => onEdit({sourceValue})}
    />
    <ChoiceSelect
      id="source-unit"
      aria-label={texts.fromUnit}
      choices={unitChoices(state)}
      value={state.sourceUnitId}
      onChange={(sourceUnitId) => onEdit({sourceUnitId})}
    />
  </div>
);

const TargetBox = ({state, onEdit, shown}: PanelProps & {shown: string}) => (
  <div className="converter-box">
    <label className="field-label" htmlFor="target-quantity">
      {texts.to}
    </label>
    <output id="target-quantity" aria-live="polite" data-long={isLong(shown)}>
      {shown}
    </output>
    <ChoiceSelect
      id="target-unit"
      aria-label={texts.toUnit}
      choices={unitChoices(state)}
      value={state.targetUnitId}
      onChange={(targetUnitId) => onEdit({targetUnitId})}
    />
  </div>
);

function OneUnitLine({state}: {state: ConverterState}) {
  const {id, units} = currentCategory(state);
  const symbolOf = (unitId: string) => units.find((unit) => unit.id === unitId)?.symbol;
  const one = writeAmount(convertUnit(id, 1, state.sourceUnitId, state.targetUnitId));
  return (
    <div className="converter-line">
      <Sigma size={18} />
      <p>
        <strong>{`1 ${symbolOf(state.sourceUnitId)} = ${one} ${symbolOf(state.targetUnitId)}`}</strong>
        <small>{texts.unitNote}</small>
      </p>
    </div>
  );
}
