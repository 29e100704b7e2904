import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/json-to-ts';
import {failureReason} from '../../forms/text-form/failure-reason.ts';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {type Conversion, nothing} from '../../forms/text-form/text-mode.ts';
import {announce} from '../../lib/announce.ts';
import {fillText} from '../../lib/fill-text.ts';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {Field} from '../../ui/fields.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {ScrollRegion} from '../../ui/ScrollRegion.tsx';
import {selectedOnPress} from '../../ui/selected-on-press.ts';
import {useCopy} from '../../ui/use-copy.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {jsonToTypeScript} from './json-to-ts.ts';
import {cleanRootName} from './type-names.ts';
import './json-to-ts.css';

const DEFAULT_ROOT_NAME = 'Root';
const PLACEHOLDER = '{"name": "John", "age": 30}';

export function JsonToTsForm() {
  const [rootName, setRootName] = useState(DEFAULT_ROOT_NAME);
  const [json, setJson] = useState('');
  const [conversion, setConversion] = useState(nothing);
  const errorBox = useRevealed<HTMLDivElement>(conversion.error && conversion);
  const edit = (typed: string) => {
    setJson(typed);
    setConversion(nothing);
  };
  const run = () => {
    const result = convert(json, rootName);
    setConversion(result);
    if (result.output) announce(words.resultReady);
  };
  return (
    <div className="tool-form tool-form-wide json-to-ts">
      <Field id="root-name" label={texts.rootName}>
        <CodeInput
          id="root-name"
          placeholder={DEFAULT_ROOT_NAME}
          value={rootName}
          onChange={(typed) => setRootName(cleanRootName(typed))}
          {...selectedOnPress}
        />
      </Field>
      <div className="side-by-side">
        <div className="tool-form">
          <ToolTextInput
            id="json-input"
            label={texts.input}
            placeholder={PLACEHOLDER}
            rows={12}
            value={json}
            onChange={edit}
          />
          <ToolActionRow label={texts.convert} onAction={run} />
          {conversion.error && (
            <div ref={errorBox} className="json-to-ts-error">
              <ToolErrorNotice message={conversion.error} />
            </div>
          )}
        </div>
        <OutputPanel conversion={conversion} />
      </div>
      <LocalProcessingNote note={words.staysOnDevice} />
    </div>
  );
}

function convert(json: string, rootName: string): Conversion {
  if (!json.trim()) return {output: '', error: texts.blank};
  try {
    return {output: jsonToTypeScript(json, rootName || DEFAULT_ROOT_NAME), error: ''};
  } catch (failure) {
    return {output: '', error: fillText(texts.invalid, {reason: failureReason(failure)})};
  }
}

function OutputPanel({conversion}: {conversion: Conversion}) {
  const {output} = conversion;
  const clipboard = useCopy();
  return (
    <section ref={useRevealed(output && conversion)} className="result-card">
      <div className="result-heading">
        <h2>{texts.output}</h2>
        {output && <CopyButton text={output} copyKey="result" clipboard={clipboard} />}
      </div>
      <ScrollRegion label={texts.output}>
        {output ? (
          <pre className="result-text" translate="no">
            {output}
          </pre>
        ) : (
          <p className="result-text">{texts.outputHint}</p>
        )}
      </ScrollRegion>
    </section>
  );
}
