import {ArrowLeftRight, Calculator, Search} from 'lucide-react';
import {useLayoutEffect, useState} from 'react';
import texts from '#texts/tools/unit-converter';
import {fillText} from '../../../lib/fill-text.ts';
import {ChoiceButtons} from '../../../ui/ChoiceButtons.tsx';
import {LocalProcessingNote} from '../../../ui/notices.tsx';
import {useAnnouncement} from '../../../ui/use-announcement.ts';
import {CalculatorPanel} from './CalculatorPanel.tsx';
import {ConverterNavigation} from './ConverterNavigation.tsx';
import {type ConverterChange, chooseTopic, switchMode} from './converter-state.ts';
import {type ConverterHashState, formatConverterHash, initialConverterState} from './hash-state.ts';
import {currentKey, listEntries} from './list-entries.ts';
import {writeConverterHash} from './location-hash.ts';
import {TopicChips} from './TopicChips.tsx';
import {UnitPanel} from './UnitPanel.tsx';
import './converter.css';

const modes = [
  {
    key: 'units',
    label: (
      <>
        <ArrowLeftRight size={17} />
        {texts.unitMode}
      </>
    ),
  },
  {
    key: 'calculators',
    label: (
      <>
        <Calculator size={17} />
        {texts.calculatorMode}
      </>
    ),
  },
] as const;

export function UnitConverterWorkspace({initialQuery}: {initialQuery: ConverterHashState}) {
  const [state, setState] = useState(() => initialConverterState(initialQuery));
  const [search, setSearch] = useState('');
  // A plain address stays plain until the user does something.
  const [hashSyncEnabled, setHashSyncEnabled] = useState(initialQuery.size > 0);
  const hash = formatConverterHash(state);
  useLayoutEffect(() => (hashSyncEnabled ? writeConverterHash(hash) : undefined), [hashSyncEnabled, hash]);

  const entries = listEntries(state, search);
  const found = entries.length ? fillText(texts.found, {n: entries.length}) : texts.noMatch;
  useAnnouncement(search.trim() && found);

  const edit = (change: ConverterChange) => {
    setState((state) => ({...state, ...change}));
    setHashSyncEnabled(true);
  };
  const open = (change: ConverterChange) => {
    edit(change);
    setSearch('');
  };

  return (
    <div className="tool-form tool-form-wide converter">
      <fieldset aria-label={texts.mode}>
        <ChoiceButtons
          choices={modes}
          isChosen={({key}) => key === state.mode}
          onPress={({key}) => open(switchMode(state, key))}
        />
      </fieldset>
      <label className="app-search">
        <Search size={18} />
        <input
          aria-label={texts.search}
          placeholder={texts.searchPlaceholder}
          autoCapitalize="none"
          autoComplete="off"
          spellCheck={false}
          value={search}
          onChange={(event) => setSearch(event.target.value)}
        />
      </label>
      <TopicChips
        chosen={search ? undefined : state.activeCategory}
        onPress={(topic) => open(chooseTopic(state, topic))}
      />
      <ConverterNavigation
        entries={entries}
        currentKey={currentKey(state)}
        isSearching={search !== ''}
        onChoose={(entry) => open(entry.select())}
      />
      {state.mode === 'units' ? (
        <UnitPanel state={state} onEdit={edit} />
      ) : (
        <CalculatorPanel state={state} onEdit={edit} />
      )}
      <LocalProcessingNote note={texts.localNote} />
    </div>
  );
}
