import codeTexts from '#texts/forms/code-form';
import texts from '#texts/tools/js-formatter';
import {CodeModeSwitch} from '../../forms/code-form/CodeModeSwitch.tsx';
import type {CodeMode, Formatter} from '../../forms/code-form/formatter.ts';
import {useFormatter} from '../../forms/code-form/use-formatter.ts';
import {PressOutcome} from '../../forms/text-form/PressOutcome.tsx';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {compactCode} from '../../lib/compact/compact-code.ts';
import {fillText} from '../../lib/fill-text.ts';
import {library} from '../../lib/library.ts';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import './js-formatter.css';

const languages = [
  {key: 'js', label: 'JavaScript'},
  {key: 'html', label: 'HTML'},
] as const;

type Options = {mode: CodeMode; language: (typeof languages)[number]};

const formatter: Formatter<Options, typeof import('./beautify.ts')> = {
  defaults: {mode: 'format', language: languages[0]},
  load: library(() => import('./beautify.ts')),
  format: (code, {language}, {beautify}) => beautify(code, language.key),
  minify: (code, {language}) => compactCode(code, language.key),
  blankInput: texts.blankInput,
};

export function JsFormatterForm() {
  const {input, setInput, options, choose, run, isUnchanged, outcome} = useFormatter(formatter);
  const name = options.language.label;
  return (
    <div className="tool-form">
      <div className="js-formatter-switches">
        <ChoiceButtons
          choices={languages}
          isChosen={(language) => language === options.language}
          onPress={(language) => choose({language})}
        />
        <CodeModeSwitch mode={options.mode} onChoose={choose} />
      </div>
      <ToolTextInput
        label={fillText(texts.inputLabel, {name})}
        placeholder={fillText(texts.placeholder, {name})}
        rows={8}
        value={input}
        onChange={setInput}
      />
      <ToolActionRow label={codeTexts.modes[options.mode]} onAction={run} />
      <PressOutcome {...outcome} remark={isUnchanged && texts.unchanged} />
    </div>
  );
}
