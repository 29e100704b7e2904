/** A field that takes only so much text, and says when it has cut. `maxLength` would cut a paste without a word. */
import {type SyntheticEvent, useState} from 'react';
import texts from '#texts/forms/text-form';
import {fillText} from '../../lib/fill-text.ts';
import {buildTag} from '../../lib/locales.ts';
import './limited-text.css';

/** `limit` counts UTF-16 code units. `field` holds the props for the input or text area. */
export function useLimitedText(limit: number) {
  const [text, setText] = useState('');
  const [wasCut, setWasCut] = useState(false);
  const cutField = ({currentTarget: field}: SyntheticEvent<HTMLInputElement | HTMLTextAreaElement>) => {
    const isTooLong = field.value.length > limit;
    if (isTooLong) field.value = field.value.slice(0, limit);
    setWasCut(isTooLong);
  };
  return {
    text,
    cutAt: wasCut ? limit : undefined,
    field: {value: text, onInput: cutField, onChange: (typed: string) => setText(typed.slice(0, limit))},
    clear: () => {
      setText('');
      setWasCut(false);
    },
  };
}

/** Stands under such a field. */
export const CutNotice = ({cutAt}: {cutAt?: number}) =>
  cutAt && (
    <p className="cut-notice" role="alert">
      {fillText(texts.cutAtLimit, {limit: cutAt.toLocaleString(buildTag)})}
    </p>
  );
