/** The maker's web service, which has pages for the app's tools. */
import {buildLocale, isLocaleSlug} from './locales.ts';

/** Its address for a language, without a closing slash. */
export function websiteBase(locale: string = buildLocale) {
  if (locale === 'zh') return import.meta.env.APP_WEBSITE_ZH;
  const main = import.meta.env.APP_WEBSITE;
  return locale !== 'en' && isLocaleSlug(locale) ? `${main}/${locale}` : main;
}
