import {useMemo, useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/regex-test';
import {CutNotice, useLimitedText} from '../../forms/text-form/limited-text.tsx';
import {ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {errorCode} from '../../lib/error-code.ts';
import {fillText} from '../../lib/fill-text.ts';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {Field, FieldGroup} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {useAnnouncement} from '../../ui/use-announcement.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import {RegexMatches} from './RegexMatches.tsx';
import type {RegexWorkerReply, RegexWorkerRequest} from './regex-worker-script.ts';
import {runRegexInWorker} from './run-regex.ts';
import './regex-test.css';

const MAX_PATTERN_LENGTH = 500;
const MAX_TEXT_LENGTH = 50_000;

const flagChoices = Object.entries(texts.flagNames).map(([letter, name]) => ({
  key: letter,
  label: (
    <span>
      <code>{letter}</code> <small>{name}</small>
    </span>
  ),
}));

export function RegexTestForm() {
  const pattern = useLimitedText(MAX_PATTERN_LENGTH);
  const sample = useLimitedText(MAX_TEXT_LENGTH);
  const [flags, setFlags] = useState('g');
  const toggleFlag = (letter: string) => setFlags(flags.includes(letter) ? flags.replace(letter, '') : flags + letter);
  const request = useMemo(
    () => (pattern.text && sample.text ? {pattern: pattern.text, flags, text: sample.text} : undefined),
    [pattern.text, flags, sample.text],
  );
  const outcome = usePausedWork(request, search);
  useAnnouncement(outcome ? summaryOf(outcome) : '');
  return (
    <div className="tool-form regex-test">
      <Field id="regex-pattern" label={texts.pattern}>
        <CodeInput id="regex-pattern" placeholder={texts.patternPlaceholder} {...pattern.field} />
        <CutNotice cutAt={pattern.cutAt} />
      </Field>
      <FieldGroup legend={<span id="regex-flags">{texts.flags}</span>}>
        <ChoiceButtons
          choices={flagChoices}
          isChosen={({key}) => flags.includes(key)}
          onPress={({key}) => toggleFlag(key)}
        />
      </FieldGroup>
      <div className="field">
        <ToolTextInput
          id="regex-test-text"
          label={texts.text}
          placeholder={texts.textPlaceholder}
          rows={6}
          {...sample.field}
        />
        <CutNotice cutAt={sample.cutAt} />
      </div>
      {/* No alert: a pattern is ill-formed most of the time while it is being typed. */}
      {outcome && 'error' in outcome && <p className="error-notice">{outcome.error}</p>}
      {outcome && 'matches' in outcome && <RegexMatches text={sample.text} matches={outcome.matches} />}
      <LocalProcessingNote note={words.staysOnDevice} />
    </div>
  );
}

function summaryOf(outcome: RegexWorkerReply) {
  if ('error' in outcome) return outcome.error;
  return outcome.matches.length ? fillText(texts.matches, {count: outcome.matches.length}) : texts.noMatch;
}

async function search({pattern, flags, text}: RegexWorkerRequest): Promise<RegexWorkerReply> {
  try {
    return {matches: await runRegexInWorker(pattern, flags, text)};
  } catch (failure) {
    const message = errorCode(failure);
    return {error: message === 'REGEX_TIMEOUT' ? texts.timeout : message || texts.failed};
  }
}
