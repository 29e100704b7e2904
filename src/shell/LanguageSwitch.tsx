import {ChevronDown, Languages} from 'lucide-react';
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

/** Absent from the delivered page: the address says which language is the current one. */
export function LanguageSwitch({label}: {label: string}) {
  const current = useDeviceValue(() => localeOf(location.pathname), '');
  if (!current) return null;
  return (
    <label className="settings-row">
      <Languages size={20} />
      <strong>{label}</strong>
      <span className="field-select">
        <select value={current} onChange={(event) => changeLocale(current, event.target.value)}>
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
