import {useState} from 'react';
import texts from '#texts/tools/rmb-convert';
import {Button} from '../../ui/Button.tsx';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {Field} from '../../ui/fields.tsx';
import {LiveResult} from '../../ui/LiveResult.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {type RmbCapital, toRmbCapital} from './rmb-capital.ts';
import './rmb-convert.css';

/** The outcome of a press stays until the next one, whatever is typed in between. */
export function RmbConvertForm() {
  const [input, setInput] = useState('');
  const [outcome, setOutcome] = useState<RmbCapital>();
  const clipboard = useCopy();
  return (
    <div className="tool-form">
      <Field id="rmb-input" label={texts.amount}>
        <CodeInput id="rmb-input" inputMode="decimal" placeholder={texts.example} value={input} onChange={setInput} />
      </Field>
      <Button onClick={() => setOutcome(toRmbCapital(input))}>{texts.convert}</Button>
      {outcome && 'error' in outcome && <ToolErrorNotice message={texts[outcome.error]} />}
      <LiveResult className="result-card rmb-result">
        {outcome && 'amount' in outcome && (
          <>
            <p lang="zh-CN">{outcome.amount}</p>
            <CopyButton text={outcome.amount} copyKey="rmb" clipboard={clipboard} />
          </>
        )}
      </LiveResult>
      <LocalProcessingNote note={texts.privacy} />
    </div>
  );
}
