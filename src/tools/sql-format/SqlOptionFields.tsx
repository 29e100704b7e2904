import texts from '#texts/tools/sql-format';
import {type Choice, ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CheckField, ChoiceSelect, FieldGroup} from '../../ui/fields.tsx';
import {edition} from './edition.ts';
import type {SqlOptions} from './sql-options.ts';
import './sql-format.css';

const indents = ([2, 4] as const).map((key) => ({key, label: texts.indents[key]}));

type Props = {options: SqlOptions; onChoose: (change: Partial<SqlOptions>) => void};

/** The dialect also steers minifying; the other options are only about layout. */
export function SqlOptionFields({options, onChoose}: Props) {
  const keywordCase = (
    <CheckField
      label={texts.uppercaseKeywords}
      checked={options.uppercaseKeywords}
      onChange={(uppercaseKeywords) => onChoose({uppercaseKeywords})}
    />
  );
  return (
    <div className="sql-options">
      <OneOf
        id="sql-dialect"
        label={texts.dialect}
        choices={edition.dialects}
        chosen={options.dialect}
        onChoose={(dialect) => onChoose({dialect})}
      />
      {options.mode === 'format' && (
        <>
          <OneOf
            id="sql-indent"
            label={texts.indent}
            choices={indents}
            chosen={options.indent}
            onChoose={(indent) => onChoose({indent})}
          />
          {texts.keywords ? <FieldGroup legend={texts.keywords}>{keywordCase}</FieldGroup> : keywordCase}
        </>
      )}
    </div>
  );
}

type OneOfProps<Key> = {
  id: string;
  label: string;
  choices: readonly {key: Key; label: string}[];
  chosen: Key;
  onChoose: (key: Key) => void;
};

function OneOf<Key extends Choice['key']>({id, label, choices, chosen, onChoose}: OneOfProps<Key>) {
  if (!edition.hasOptionLists) {
    return (
      <FieldGroup id={id} legend={label}>
        <ChoiceButtons choices={choices} isChosen={({key}) => key === chosen} onPress={({key}) => onChoose(key)} />
      </FieldGroup>
    );
  }
  return <ChoiceSelect id={id} label={label} choices={choices} value={chosen} onChange={onChoose} />;
}
