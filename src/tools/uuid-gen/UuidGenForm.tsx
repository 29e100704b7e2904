import {useEffect, useState} from 'react';
import texts from '#texts/tools/uuid-gen';
import {CopyList} from '../../forms/CopyList.tsx';
import {fillText} from '../../lib/fill-text.ts';
import {useDeviceValue} from '../../lib/use-device-value.ts';
import {Button} from '../../ui/Button.tsx';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {SliderField} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {generateUuids, hasRandomUuid, type UuidFormat, uuidFormats} from './uuid.ts';
import './uuid-gen.css';

const START_COUNT = 5;
const MAX_COUNT = 50;
const choices = uuidFormats.map((format) => ({key: format, label: texts.formats[format]}));

export function UuidGenForm() {
  const [count, setCount] = useState(START_COUNT);
  const [format, setFormat] = useState<UuidFormat>('default');
  const [uuids, setUuids] = useState<string[]>([]);
  // Not as the initial state: that is written into the delivered page, and everyone would get the same UUIDs.
  useEffect(() => setUuids(generateUuids(START_COUNT, 'default')), []);
  const call = useDeviceValue(hasRandomUuid, true) ? 'crypto.randomUUID()' : 'crypto.getRandomValues()';
  return (
    <div className="tool-form uuid-gen">
      <UuidList uuids={uuids} />
      <ChoiceButtons
        layout="row"
        choices={choices}
        isChosen={({key}) => key === format}
        onPress={({key}) => setFormat(key)}
      />
      <SliderField
        id="uuid-count"
        label={fillText(texts.count, {count})}
        min={1}
        max={MAX_COUNT}
        value={count}
        onChange={setCount}
      />
      <Button onClick={() => setUuids(generateUuids(count, format))}>{fillText(texts.generate, {count})}</Button>
      <LocalProcessingNote note={fillText(texts.note, {call})} />
    </div>
  );
}

function UuidList({uuids}: {uuids: string[]}) {
  const clipboard = useCopy();
  const rows = uuids.map((uuid, index) => ({key: `uuid-${index}`, value: uuid}));
  return (
    <section className="result-card" aria-live="polite">
      <div className="result-heading">
        <h2>{texts.heading}</h2>
        {rows.length > 0 && (
          <CopyButton text={uuids.join('\n')} copyKey="all" clipboard={clipboard} label={texts.copyAll} />
        )}
      </div>
      {rows.length > 0 ? (
        <CopyList rows={rows} clipboard={clipboard} />
      ) : (
        <p className="copy-list-placeholder">{texts.generating}</p>
      )}
    </section>
  );
}
