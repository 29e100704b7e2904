import {ChevronRight} from 'lucide-react';
import texts from '#texts/tools/unit-converter';
import {SelectField} from '../../../ui/fields.tsx';
import type {ConverterListEntry} from './list-entries.ts';
import {useKeptInView} from './use-kept-in-view.ts';

type Props = {
  entries: readonly ConverterListEntry[];
  currentKey: string;
  /** A search mixes both modes, so each entry then tells which it belongs to. */
  isSearching: boolean;
  onChoose: (entry: ConverterListEntry) => void;
};

const tags = {units: texts.convertTag, calculators: texts.calculateTag};
const kinds = {units: texts.unitKind, calculators: texts.calculatorKind};

/** The same entries twice; the styles show the form that the width has room for. */
export const ConverterNavigation = (props: Props) => (
  <>
    <EntrySelect {...props} />
    <EntryList {...props} />
  </>
);

function EntrySelect({entries, currentKey, isSearching, onChoose}: Props) {
  const isListed = entries.some(({key}) => key === currentKey);
  return (
    <div className="converter-narrow">
      <SelectField
        id="mobile-converter-navigation"
        label={texts.choose}
        value={isListed ? currentKey : ''}
        onChange={(chosen) => onChoose(entries.find(({key}) => key === chosen)!)}
      >
        {!isListed && (
          <option value="" disabled>
            {texts.chooseResult}
          </option>
        )}
        {entries.map(({key, label, mode}) => (
          <option key={key} value={key}>
            {isSearching ? `${label} · ${kinds[mode]}` : label}
          </option>
        ))}
      </SelectField>
      {!entries.length && <p className="field-help">{texts.noMatch}</p>}
    </div>
  );
}

function EntryList({entries, currentKey, isSearching, onChoose}: Props) {
  const list = useKeptInView<HTMLDivElement>(isSearching ? undefined : currentKey);
  return (
    <div ref={list} className="converter-list">
      {entries.map((entry) => (
        <button key={entry.key} type="button" aria-current={entry.key === currentKey} onClick={() => onChoose(entry)}>
          <span>
            {entry.label} {isSearching && <small>{tags[entry.mode]}</small>}
          </span>
          {entry.key === currentKey && <ChevronRight size={16} />}
        </button>
      ))}
      {!entries.length && <p className="field-help">{texts.noMatch}</p>}
    </div>
  );
}
