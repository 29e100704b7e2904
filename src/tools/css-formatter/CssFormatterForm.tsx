import codeTexts from '#texts/forms/code-form';
import texts from '#texts/tools/css-formatter';
import {CodeModeSwitch} from '../../forms/code-form/CodeModeSwitch.tsx';
import type {CodeMode, Formatter} from '../../forms/code-form/formatter.ts';
import {useFormatter} from '../../forms/code-form/use-formatter.ts';
import {PressOutcome} from '../../forms/text-form/PressOutcome.tsx';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {library} from '../../lib/library.ts';
import {minifyCss} from './minify-css.ts';

const formatter: Formatter<{mode: CodeMode}, typeof import('../../lib/beautifier/beautify-css.ts')> = {
  defaults: {mode: 'format'},
  load: library(() => import('../../lib/beautifier/beautify-css.ts')),
  format: (sheet, _options, {beautifyCss}) => beautifyCss(sheet),
  minify: minifyCss,
  blankInput: texts.blankInput,
};

export function CssFormatterForm() {
  const {input, setInput, options, choose, run, outcome} = useFormatter(formatter);
  return (
    <div className="tool-form">
      <CodeModeSwitch mode={options.mode} onChoose={choose} />
      <ToolTextInput
        label={texts.inputLabel}
        placeholder={texts.placeholder}
        rows={8}
        value={input}
        onChange={setInput}
      />
      <ToolActionRow label={codeTexts.modes[options.mode]} onAction={run} />
      <PressOutcome {...outcome} />
    </div>
  );
}
