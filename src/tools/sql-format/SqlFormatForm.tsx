import texts from '#texts/tools/sql-format';
import {CodeModeSwitch} from '../../forms/code-form/CodeModeSwitch.tsx';
import type {Formatter} from '../../forms/code-form/formatter.ts';
import {useFormatter} from '../../forms/code-form/use-formatter.ts';
import {PressOutcome} from '../../forms/text-form/PressOutcome.tsx';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {compactCode} from '../../lib/compact/compact-code.ts';
import {library} from '../../lib/library.ts';
import {edition} from './edition.ts';
import {SqlOptionFields} from './SqlOptionFields.tsx';
import type {SqlOptions} from './sql-options.ts';

const formatter: Formatter<SqlOptions, typeof import('./format-sql.ts')> = {
  defaults: {mode: 'format', dialect: edition.dialects[0]!.key, indent: 2, uppercaseKeywords: true},
  load: library(() => import('./format-sql.ts')),
  format: (query, options, {formatSql}) => formatSql(query, options),
  minify: (query, {dialect}) => compactCode(query, dialect),
  blankInput: texts.blankInput,
  describeFailure: (failure) => texts.failurePrefix + (failure as Error).message,
};

export function SqlFormatForm() {
  const {input, setInput, options, choose, run, isUnchanged, outcome} = useFormatter(formatter);
  const optionFields = <SqlOptionFields options={options} onChoose={choose} />;
  return (
    <div className="tool-form">
      <CodeModeSwitch mode={options.mode} onChoose={choose} />
      {edition.hasOptionLists && optionFields}
      <ToolTextInput
        label={texts.inputLabel}
        placeholder={texts.placeholder}
        {...edition.field}
        value={input}
        onChange={setInput}
      />
      {!edition.hasOptionLists && optionFields}
      <ToolActionRow label={texts.run[options.mode]} onAction={run} />
      <PressOutcome
        {...outcome}
        heading={texts.heading}
        remark={isUnchanged && texts.unchanged}
        hasParserErrors
        isNoteFirst={edition.isNoteFirst}
      />
    </div>
  );
}
