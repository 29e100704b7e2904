import {Check, Copy} from 'lucide-react';
import texts from '#texts/tools/unit-converter';
import {fillText} from '../../../lib/fill-text.ts';
import {useCopy} from '../../../ui/use-copy.ts';
import type {ScenarioOutput, ScenarioResult} from '../calculators/scenario.ts';
import {formatOutputValue} from '../l10n/converter.ts';
import {Fold} from './pieces.tsx';

export function ScenarioResultPanel({result}: {result: ScenarioResult}) {
  const clipboard = useCopy();
  return (
    <section className="result-card calculator-result" aria-live="polite">
      <header>
        <span className="calculator-kind">{texts.resultKinds[result.kind]}</span>
        <h3>{result.summary}</h3>
      </header>
      <dl>
        {result.outputs.map((output) => (
          <OutputRow key={output.id} output={output} clipboard={clipboard} />
        ))}
      </dl>
      <Fold summary={texts.viewFormula}>
        <div className="calculator-method">
          <code>{result.formula}</code>
          {!!result.assumptions?.length && (
            <ul>
              {result.assumptions.map((assumption) => (
                <li key={assumption}>{assumption}</li>
              ))}
            </ul>
          )}
          {result.warning && <p className="calculator-warning">{result.warning}</p>}
        </div>
      </Fold>
    </section>
  );
}

function OutputRow({output, clipboard}: {output: ScenarioOutput; clipboard: ReturnType<typeof useCopy>}) {
  const text = formatOutputValue(output);
  const isCopied = clipboard.isCopied(output.id);
  return (
    <div className="calculator-output">
      <dt>{output.label}</dt>
      <dd>
        <code>{text}</code>
        <button
          type="button"
          aria-label={fillText(texts.copyOutput, {label: output.label})}
          data-copied={isCopied}
          onClick={() => clipboard.copy(text, output.id).catch(() => {})} // the check mark then stays away
        >
          {isCopied ? <Check size={17} /> : <Copy size={17} />}
        </button>
      </dd>
    </div>
  );
}
