/** Fields that take only so much text, and say so. `maxLength` alone would cut a paste without a word. */
import {type SyntheticEvent, useState} from 'react';
import texts from '#texts/forms/text-form';
import {fillText} from '../../lib/fill-text.ts';
import {buildTag} from '../../lib/locales.ts';
import './limited-text.css';

/** Stands behind the last character, so that a cut at the end is found at the end only. */
const TEXT_END = '\0';
/** How much of the text on either side tells the place of a cut. */
const REACH = 50;

/**
 * `limit` counts UTF-16 code units. `field` holds props for the input or text area with this text. The browser itself
 * refuses what is too much: only so does undo go on working, and an input method can finish its word.
 */
export function useTextLimit(text: string, limit: number) {
  const [cutPlace, setCutPlace] = useState('');
  const isCut = (now: string) => !!cutPlace && (now + TEXT_END).includes(cutPlace);
  const noteCut = ({currentTarget: field}: SyntheticEvent<HTMLInputElement | HTMLTextAreaElement>) => {
    const {value} = field;
    // One short of the limit is full too: a character of two units may have been refused.
    if (value.length < limit - 1 || isCut(value)) return;
    const caret = field.selectionEnd ?? value.length;
    setCutPlace((value + TEXT_END).slice(Math.max(0, caret - REACH), caret + REACH));
  };
  return {
    /** Set while the field is full, and afterwards while the place stands where something may be missing. */
    cutAt: isCut(text) ? limit : undefined,
    field: {maxLength: limit, onInput: noteCut},
  };
}

export function useLimitedText(limit: number) {
  const [text, setText] = useState('');
  const {cutAt, field} = useTextLimit(text, limit);
  return {text, cutAt, field: {...field, value: text, onChange: setText}, clear: () => setText('')};
}

/** Stands under such a field. */
export const CutNotice = ({cutAt}: {cutAt?: number}) =>
  cutAt && (
    <p className="cut-notice" role="alert">
      {fillText(texts.cutAtLimit, {limit: cutAt.toLocaleString(buildTag)})}
    </p>
  );
