import {ChevronDown, Languages} from 'lucide-react';
import {type ChangeEvent, type FocusEvent, type KeyboardEvent, useRef, useState} from 'react';
import {isVokNativeAvailable} from '../files/native/vok-native.ts';
import {builtLocales, isLocaleSlug, localeOf, pageFile} from '../lib/locales.ts';
import {deviceStorage} from '../lib/storage.ts';
import {useDeviceValue} from '../lib/use-device-value.ts';

/** Read by the start page, `public/index.html`. */
const CHOICE = 'quorvane-locale';

/** Opens the current page in another language, and keeps the choice for the next start. */
function changeLocale(current: string, chosen: string) {
  if (!isLocaleSlug(chosen) || chosen === current) return;
  deviceStorage.write(CHOICE, chosen);
  const url = new URL(location.href);
  url.pathname = `/${chosen}${url.pathname.slice(1 + current.length) || '/'}`;
  location.assign(isVokNativeAvailable() ? pageFile(url) : url);
}

/** A change this soon after a key is the key's own. Where keys open the list, a choice takes longer. */
const STEP_MS = 250;

/**
 * A key may change a closed list at once, on the way to another language. Such a choice waits for Enter, or until the
 * focus leaves; one from the opened list doesn't.
 */
function useLanguageChoice(current: string) {
  const [waiting, setWaiting] = useState<string>();
  const lastStep = useRef(-STEP_MS);
  const leave = () => {
    if (waiting) changeLocale(current, waiting);
    setWaiting(undefined);
  };
  return {
    value: waiting ?? current,
    onChange({target: {value}}: ChangeEvent<HTMLSelectElement>) {
      const isStep = performance.now() - lastStep.current < STEP_MS;
      setWaiting(isStep ? value : undefined);
      if (!isStep) changeLocale(current, value);
    },
    onKeyDown(event: KeyboardEvent) {
      const isEnter = event.key === 'Enter';
      lastStep.current = isEnter || event.key === ' ' ? -STEP_MS : performance.now();
      if (event.key === 'Escape') setWaiting(undefined);
      if (!isEnter || !waiting) return;
      event.preventDefault();
      leave();
    },
    onBlur: ({target}: FocusEvent) => target !== document.activeElement && leave(), // else only the window has lost it
  };
}

/** Absent from the delivered page: the address says which language is the current one. */
export function LanguageSwitch({label}: {label: string}) {
  const current = useDeviceValue(() => localeOf(location.pathname), '');
  const choice = useLanguageChoice(current);
  if (!current) return null;
  return (
    <label className="settings-row">
      <Languages size={20} />
      <strong>{label}</strong>
      <span className="field-select">
        <select autoComplete="off" {...choice}>
          {builtLocales.map(({slug, tag, name}) => (
            <option key={slug} value={slug} lang={tag}>
              {name}
            </option>
          ))}
        </select>
        <ChevronDown size={18} />
      </span>
    </label>
  );
}
