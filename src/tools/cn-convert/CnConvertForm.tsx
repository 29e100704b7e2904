import {useMemo, useState} from 'react';
import texts from '#texts/tools/cn-convert';
import {ToolResultCard} from '../../forms/ToolResultCard.tsx';
import {ToolLiveHint, ToolModeSwitch, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {library} from '../../lib/library.ts';
import {LibraryStatus} from '../../ui/LibraryStatus.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useLibrary} from '../../ui/use-library.ts';

const loadConverters = library(() => import('./converters.ts'));

const directions = [
  {key: 's2t', label: texts.s2t, prompt: texts.simplified, from: 'zh-CN', to: 'zh-Hant-TW'},
  {key: 't2s', label: texts.t2s, prompt: texts.traditional, from: 'zh-Hant-TW', to: 'zh-CN'},
] as const;

export function CnConvertForm() {
  const [input, setInput] = useState('');
  const [direction, setDirection] = useState<(typeof directions)[number]>(directions[0]);
  const load = useLibrary(loadConverters);
  const {library} = load;
  const result = useMemo(
    () => (input && library ? library.convertScript(input, direction.key) : ''),
    [input, direction, library],
  );
  return (
    <div className="tool-form">
      <ToolModeSwitch modes={directions} selected={direction} onSelect={setDirection} />
      <ToolTextInput
        id="cn-input"
        label={direction.prompt}
        placeholder={direction.prompt}
        lang={input ? direction.from : undefined} // the placeholder is in the page's language
        rows={5}
        value={input}
        onChange={setInput}
      />
      <ToolLiveHint hint={texts.help} onClear={input ? () => setInput('') : undefined} />
      <LibraryStatus load={load} isAwaited={!!input} />
      <ToolResultCard heading={texts.result} output={result} copyKey={result} lang={direction.to} />
      <LocalProcessingNote note={texts.privacy} />
    </div>
  );
}
