/** The maker's web service, which has pages for the app's tools. */
import {buildLocale, isLocaleSlug} from './locales.ts';

/** Its address for a language, without a closing slash. "en" stands for the build's own language. */
export function websiteBase(language: string) {
  if (language === 'zh') return import.meta.env.APP_WEBSITE_ZH;
  const locale = language === 'en' ? buildLocale : language;
  const main = import.meta.env.APP_WEBSITE;
  return locale !== 'en' && locale !== 'zh' && isLocaleSlug(locale) ? `${main}/${locale}` : main;
}
