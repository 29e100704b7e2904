import {useState} from 'react';
import texts from '#texts/tools/case-convert';
import {CopyList} from '../../forms/CopyList.tsx';
import {InputField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {caseStyles, splitCaseWords} from './case-convert.ts';

/** Of a long text only the start is shown in each style. All of it is converted when it is copied. */
const MAX_SHOWN = 300;

export function CaseConvertForm() {
  const [input, setInput] = useState('');
  const clipboard = useCopy();
  const start = input.slice(0, MAX_SHOWN).replace(/[\uD800-\uDBFF]$/, '');
  const words = splitCaseWords(start);
  const rows = caseStyles.map(({name, convert}) => ({
    key: name,
    label: name,
    value: convert(words) + (start === input ? '' : '…'),
    copyText: () => convert(splitCaseWords(input)),
  }));
  return (
    <div className="tool-form">
      <InputField
        id="text"
        label={texts.inputLabel}
        placeholder={texts.placeholder}
        autoCapitalize="none"
        autoCorrect="off"
        value={input}
        onChange={setInput}
      />
      {input.trim() && (
        <div className="result-card">
          <CopyList rows={rows} clipboard={clipboard} />
        </div>
      )}
      <LocalProcessingNote />
    </div>
  );
}
