import {Calculator} from 'lucide-react';
import texts from '#texts/tools/unit-converter';
import {ToolErrorNotice} from '../../../ui/notices.tsx';
import {useBroughtToTop} from '../../../ui/use-brought-to-top.ts';
import type {ScenarioInput} from '../calculators/scenario.ts';
import {currentScenario} from './converter-state.ts';
import {calculationOutcome, emptyInputs} from './outcomes.ts';
import {Fold, PanelHeading, type PanelProps} from './pieces.tsx';
import {ScenarioInputField} from './ScenarioInputField.tsx';
import {ScenarioResultPanel} from './ScenarioResultPanel.tsx';
import './calculator.css';

export function CalculatorPanel({state, onEdit}: PanelProps) {
  const scenario = currentScenario(state);
  const {result, error} = calculationOutcome(state);
  const advanced = scenario.inputs.filter((input) => input.advanced);
  const empty = emptyInputs(state);
  const waitsForFoldedField = empty.length > 0 && empty.every((input) => input.advanced);
  // Keyed by the scenario: a number field keeps a half-typed "1e" to itself, which must not pass to the next one.
  const fields = (inputs: readonly ScenarioInput[]) => (
    <div key={scenario.id} className="calculator-fields">
      {inputs.map((input) => (
        <ScenarioInputField
          key={input.id}
          input={input}
          value={String(state.scenarioValues[input.id] ?? '')}
          onChange={(value) => onEdit({scenarioValues: {...state.scenarioValues, [input.id]: value}})}
        />
      ))}
    </div>
  );
  const panel = useBroughtToTop('.calculator-result > header, .result-placeholder, [role="alert"]');
  return (
    <section ref={panel} className="converter-panel" aria-label={texts.calculatorWorkspace}>
      <PanelHeading icon={<Calculator size={18} />} title={scenario.title} description={scenario.description} />
      {fields(scenario.inputs.filter((input) => !input.advanced))}
      {advanced.length > 0 && (
        <Fold summary={texts.moreParameters} isNeeded={waitsForFoldedField}>
          {fields(advanced)}
        </Fold>
      )}
      <ToolErrorNotice message={error} />
      {!result && !error && <p className="result-placeholder">{texts.waiting}</p>}
      {result && <ScenarioResultPanel result={result} />}
    </section>
  );
}
