import {useMemo, useState} from 'react';
import texts from '#texts/tools/pinyin';
import {ToolResultCard} from '../../forms/ToolResultCard.tsx';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {library} from '../../lib/library.ts';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {FieldGroup} from '../../ui/fields.tsx';
import {LibraryStatus} from '../../ui/LibraryStatus.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useLibrary} from '../../ui/use-library.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import type {PinyinFormat} from './pinyin.ts';

const loadPinyin = library(() => import('./pinyin.ts'));

const PINYIN = 'zh-Latn-pinyin';

const formatChoice = (key: PinyinFormat, sample: string) => ({
  key,
  label: (
    <>
      {texts[key]} <small lang={PINYIN}>{sample}</small>
    </>
  ),
});
const formats = [formatChoice('tone', 'nǐ hǎo'), formatChoice('number', 'ni3 hao3'), formatChoice('plain', 'ni hao')];

export function PinyinForm() {
  const [input, setInput] = useState('');
  const [format, setFormat] = useState<PinyinFormat>('tone');
  // From a press until the next edit. The result follows the format meanwhile, and waits for late dictionaries.
  const [isAsked, setIsAsked] = useState(false);
  const load = useLibrary(loadPinyin);
  const {library} = load;
  const result = useMemo(
    () => (isAsked && library ? library.toPinyinText(input, format) : ''),
    [isAsked, library, input, format],
  );
  const resultBlock = useRevealed(result && input); // a change of format scrolls nothing
  const edit = (text: string) => {
    setInput(text);
    setIsAsked(false);
  };
  return (
    <div className="tool-form">
      <FieldGroup legend={<span id="pinyin-format">{texts.formats}</span>}>
        <ChoiceButtons
          layout="row"
          choices={formats}
          isChosen={({key}) => key === format}
          onPress={({key}) => setFormat(key)}
        />
      </FieldGroup>
      <ToolTextInput
        id="pinyin-input"
        label={texts.input}
        placeholder={texts.input}
        lang={input ? 'zh' : undefined} // the placeholder is in the page's language
        rows={5}
        value={input}
        onChange={edit}
      />
      <ToolActionRow label={texts.convert} onAction={() => setIsAsked(!!input.trim())} />
      <LibraryStatus load={load} isAwaited={isAsked} />
      <ToolResultCard ref={resultBlock} heading={texts.result} output={result} copyKey={result} lang={PINYIN} />
      <LocalProcessingNote note={texts.privacy} />
    </div>
  );
}
