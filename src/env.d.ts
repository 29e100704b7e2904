/** The settings of the build, from `.env` or the environment. */
interface ImportMetaEnv {
  readonly APP_LOCALE: string;
  readonly APP_WEBSITE: string;
  readonly APP_WEBSITE_ZH: string;
  readonly APP_VERSION: string;
  /** Set by the build alone: the languages that it has, and what stands behind the addresses of the site root's files. */
  readonly APP_LOCALES?: string;
  readonly APP_PACKAGED_VERSION?: string;
  readonly APP_OCR_WORKER_VERSION?: string;
}
