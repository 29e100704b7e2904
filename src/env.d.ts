/** The settings of the build, from `.env` or the environment. */
interface ImportMetaEnv {
  readonly APP_LOCALE: string;
  readonly APP_WEBSITE: string;
  readonly APP_WEBSITE_ZH: string;
  readonly APP_VERSION: string;
}
