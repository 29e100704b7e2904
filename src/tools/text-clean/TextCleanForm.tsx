import {useMemo, useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/text-clean';
import {ToolResultCard} from '../../forms/ToolResultCard.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {FieldGroup, TextAreaField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {cleanText, type LineOperation} from './clean-lines.ts';
import './text-clean.css';

const TEXT_CLEAN_OPERATIONS = (['dedup', 'sort-asc', 'sort-desc', 'remove-empty', 'trim', 'reverse'] as const).map(
  (value) => ({key: value, value, label: texts.operations[value]}),
);

export function TextCleanForm() {
  const [text, setText] = useState('');
  const [operations, setOperations] = useState(new Set<LineOperation>(['dedup']));
  const result = useMemo(() => cleanText(text, operations), [text, operations]);
  const toggle = (operation: LineOperation) => {
    const next = new Set(operations);
    if (!next.delete(operation)) next.add(operation);
    setOperations(next);
  };
  return (
    <div className="tool-form text-clean">
      <TextAreaField
        id="text-input"
        label={texts.inputLabel}
        placeholder={texts.placeholder}
        rows={8}
        value={text}
        onChange={setText}
      />
      <FieldGroup legend={texts.operationsLabel}>
        <ChoiceButtons
          layout="pairs"
          choices={TEXT_CLEAN_OPERATIONS}
          isChosen={({value}) => operations.has(value)}
          onPress={({value}) => toggle(value)}
        />
      </FieldGroup>
      <ToolResultCard
        heading={result ? `${texts.lineCount} ${result.inputCount} → ${result.outputCount}` : ''}
        output={result?.output ?? ''}
      />
      <LocalProcessingNote note={words.staysOnDevice} />
    </div>
  );
}
