/** All that differs between the Simplified Chinese build and the other nine. */
import {buildLocale} from '../../lib/locales.ts';

/** `service` is the web service's bare address: neither the post nor the link carries a language. */
export const edition =
  buildLocale === 'zh'
    ? {service: import.meta.env.APP_WEBSITE_ZH, clockLanguage: 'zh'}
    : {service: import.meta.env.APP_WEBSITE, clockLanguage: 'en'};
