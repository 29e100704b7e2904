/*
 * Shows a list of generated passwords with the settings that shape them. A first batch appears
 * without being asked for, made from the start settings once the form runs in the browser; later
 * batches come from the button and use the current settings. Changing a setting only updates the
 * fields, and the list stays as it is until the button is pressed. The batch records which of the
 * two ways produced it, because only a requested one is passed on to useRevealed.
 */
import {useEffect, useState} from 'react';
import texts from '#texts/tools/password-gen';
import {CopyList} from '../../forms/CopyList.tsx';
import {fillText} from '../../lib/fill-text.ts';
import {Button} from '../../ui/Button.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {PasswordSettingsFields} from './PasswordSettingsFields.tsx';
import {generatePasswords, type PasswordSettings} from './passwords.ts';
import './password-gen.css';

/**
 * Serves both as the initial state of the fields and as the input of the automatic batch, so the
 * first passwords match what the fields show.
 */
const START_SETTINGS: PasswordSettings = {
  length: 16,
  classes: {lowercase: true, uppercase: true, numbers: true, symbols: true},
  symbolSet: 'common',
};

export function PasswordGenForm() {
  // visit is the key of Form, so a new value makes React discard the old Form, with its settings
  // and passwords, and mount a fresh one.
  const {visit, isAway} = usePageVisit();
  return <Form key={visit} isAway={isAway} />;
}

function Form({isAway}: {isAway: boolean}) {
  const [settings, setSettings] = useState(START_SETTINGS);
  const [batch, setBatch] = useState({passwords: [] as string[], wasAskedFor: false});
  // Not as the initial state: that is written into the delivered page, and everyone would get the same passwords.
  useEffect(() => {
    // Runs after mounting and whenever isAway changes, and does nothing while isAway is true. It
    // reads the start settings rather than the state, so edits to the fields need not be
    // dependencies and do not trigger a new batch.
    if (!isAway) setBatch({passwords: generatePasswords(START_SETTINGS), wasAskedFor: false});
  }, [isAway]);
  // Gives false for the empty and the automatic batch, and the batch object itself after a click.
  // Each click creates a new object, so two requests in a row are still told apart.
  const list = useRevealed(batch.wasAskedFor && batch);
  return (
    <div className="tool-form password-gen">
      <section ref={list} className="result-card" aria-live="polite">
        <div className="result-heading">
          <h2>{texts.heading}</h2>
        </div>
        <PasswordList passwords={batch.passwords} />
      </section>
      <PasswordSettingsFields settings={settings} onChange={(change) => setSettings({...settings, ...change})} />
      <Button onClick={() => setBatch({passwords: generatePasswords(settings), wasAskedFor: true})}>
        {texts.generate}
      </Button>
      <LocalProcessingNote note={fillText(texts.note, {call: 'crypto.getRandomValues()'})} />
    </div>
  );
}

function PasswordList({passwords}: {passwords: string[]}) {
  const clipboard = useCopy();
  // The list is empty until the effect has run, which includes the delivered page, so the
  // placeholder stands in its place. In the keys below, the index keeps rows distinct even if two
  // passwords were equal.
  if (passwords.length === 0) return <p className="copy-list-placeholder">{texts.generating}</p>;
  // The password is part of the key, so that "copied" never stands beside the one that took its place.
  const rows = passwords.map((password, index) => ({key: `${index} ${password}`, value: password}));
  return <CopyList rows={rows} clipboard={clipboard} />;
}
