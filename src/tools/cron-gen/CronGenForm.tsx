import {useState} from 'react';
import texts from '#texts/tools/cron-gen';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {Field, FieldGroup} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {cronPresets, explainCron} from './cron.ts';
import './cron-gen.css';

export function CronGenForm() {
  const [expression, setExpression] = useState('0 9 * * *');
  const clipboard = useCopy();
  return (
    <div className="tool-form cron-gen">
      <FieldGroup legend={texts.presetsCaption}>
        <div className="cron-presets">
          {cronPresets.map(({label, cron}) => (
            <button
              key={cron}
              type="button"
              className="chip"
              data-current={cron === expression}
              onClick={() => setExpression(cron)}
            >
              {label}
            </button>
          ))}
        </div>
      </FieldGroup>
      <Field id="cron" label={texts.expression}>
        <div className="action-row">
          <CodeInput id="cron" aria-describedby="cron-format" value={expression} onChange={setExpression} />
          <CopyButton text={expression} copyKey="cron" clipboard={clipboard} />
        </div>
        <p id="cron-format" className="field-help">
          {texts.format}
        </p>
      </Field>
      <section className="result-card">
        <div className="result-heading">
          <h2>{texts.explanation}</h2>
        </div>
        <pre className="result-text">{explainCron(expression)}</pre>
      </section>
      <LocalProcessingNote />
    </div>
  );
}
