import {useMemo, useState} from 'react';
import texts from '#texts/tools/base-convert';
import {CopyCards} from '../../forms/CopyCards.tsx';
import {ToolLiveHint} from '../../forms/text-form/pieces.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {Field, FieldGroup} from '../../ui/fields.tsx';
import {LiveResult} from '../../ui/LiveResult.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {type Base, bases, convertBase} from './base-convert.ts';

const choices = bases.map((base) => ({key: base, label: texts.baseButtons[base]}));
const placeholders: Record<Base, string> = {2: '10110', 8: '754', 10: '255', 16: '1A2F'};

export function BaseConvertForm() {
  const [input, setInput] = useState('');
  const [source, setSource] = useState<Base>(10);
  const result = useMemo(() => (input.trim() ? convertBase(input, source) : undefined), [input, source]);
  return (
    <div className="tool-form">
      <FieldGroup legend={texts.sourceBase}>
        <ChoiceButtons
          layout="pairs"
          choices={choices}
          isChosen={({key}) => key === source}
          onPress={({key}) => setSource(key)}
        />
      </FieldGroup>
      <Field id="base-input" label={texts.inputLabel}>
        <CodeInput
          id="base-input"
          placeholder={placeholders[source]}
          aria-invalid={result === 'invalid'}
          value={input}
          onChange={setInput}
        />
      </Field>
      <ToolLiveHint hint={texts.hint} onClear={input ? () => setInput('') : undefined} />
      {result === 'invalid' && <ToolErrorNotice message={`Invalid number for base ${source}`} />}
      <LiveResult className="result-stack">
        {result && result !== 'invalid' && <CopyCards cards={cardsOf(result)} />}
      </LiveResult>
      <LocalProcessingNote note={texts.note} />
    </div>
  );
}

const cardsOf = (outputs: Record<Base, string>) =>
  bases.map((base) => ({copyKey: String(base), heading: texts.baseNames[base], text: outputs[base]}));
