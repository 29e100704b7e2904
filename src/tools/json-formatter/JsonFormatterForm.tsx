import {useMemo} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/json-formatter';
import {useCodeInput} from '../../forms/code-form/use-code-input.ts';
import {CutNotice, useTextLimit} from '../../forms/text-form/limited-text.tsx';
import {PressOutcome} from '../../forms/text-form/PressOutcome.tsx';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {Button} from '../../ui/Button.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {onFirstTap} from '../../ui/double-tap.ts';
import {FieldGroup} from '../../ui/fields.tsx';
import {convertJson, type JsonMode, jsonModes} from './convert-json.ts';
import './json-formatter.css';

const INPUT_ID = 'json-input';
const MAX_LENGTH = 500_000;
const SAMPLE = JSON.stringify(
  [
    {name: 'Example A', value: 123},
    {name: 'Example B', value: 456},
  ],
  null,
  2,
);

const modeChoices = jsonModes.map((key) => ({
  key,
  label: (
    <>
      {texts.modes[key].label} <small>{texts.modes[key].description}</small>
    </>
  ),
}));

export function JsonFormatterForm() {
  const {input, setInput, options, choose, press, run} = useCodeInput<{mode: JsonMode}>({mode: 'pretty'});
  const {mode} = options;
  const result = useMemo(() => press && convertJson(input, mode), [press, input, mode]);
  // Unless the user is told, the syntax error of a cut paste blames JSON that was sound.
  const {cutAt, field} = useTextLimit(input, MAX_LENGTH);
  const clear = () => {
    setInput('');
    document.getElementById(INPUT_ID)?.focus(); // the button goes with the text
  };
  return (
    <div className="tool-form json-formatter">
      <FieldGroup legend={texts.modeCaption}>
        <ChoiceButtons
          layout="pairs"
          choices={modeChoices}
          isChosen={({key}) => key === mode}
          onPress={({key}) => choose({mode: key})}
        />
      </FieldGroup>
      <ToolTextInput
        id={INPUT_ID}
        label={texts.inputLabel}
        placeholder='{"name": "example", "value": 123}'
        rows={8}
        value={input}
        onChange={setInput}
        {...field}
      />
      <CutNotice cutAt={cutAt} />
      <ToolActionRow label={texts.modes[mode].run} onAction={run}>
        <Button variant="secondary" onClick={onFirstTap(() => setInput(SAMPLE))}>
          {texts.loadSample}
        </Button>
        {input && (
          <Button variant="secondary" onClick={onFirstTap(clear)}>
            {words.clear}
          </Button>
        )}
      </ToolActionRow>
      <PressOutcome press={press} result={result} heading={texts.heading} hasParserErrors />
    </div>
  );
}
