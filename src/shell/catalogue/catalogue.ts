/**
 * The app's list of tools and of the categories that group them.
 *
 * Slugs, categories and icons are the same in every language but Chinese, which files two tools elsewhere. The texts
 * and the order of the tools come from the build's language.
 */
import texts from '#texts/shell/catalogue';
import {buildLocale} from '../../lib/locales.ts';

/**
 * The slugs are derived from the keys of the text file instead of being listed again, so a slug
 * exists as soon as the texts name it. `fixed` is typed by this union, so a new tool without a
 * category and icon there fails type checking.
 */
export type ToolSlug = keyof typeof texts.tools;
/**
 * `categories` is a Record over this union, so a category key added to the texts needs an entry
 * there before the code type-checks.
 */
export type CategoryKey = keyof typeof texts.categories;
/**
 * `name` is translated and comes from the texts, while `icon` is written in this module and is the
 * same in each language.
 */
export type ToolCategory = {name: string; icon: string};
/**
 * One tool after its texts, category and icon have been merged by `tools`. `slug` is a plain
 * string here, so code that holds a `ToolEntry` must narrow it before indexing something keyed by
 * `ToolSlug`.
 */
export type ToolEntry = {
  /** Names the tool in its route `/tools/<slug>`, in stored lists and in links. */
  slug: string;
  /**
   * Translated text for display, so it changes with the build. Store or compare `slug` instead
   * when a tool has to be identified.
   */
  name: string;
  /**
   * Copied unchanged from the text file, like `name`.
   */
  description: string;
  /**
   * A key into `categories`, not a label. For example, `code` leads to `categories.code.name`,
   * which is "Dev Tools" with the English texts and "Entwicklerwerkzeuge" with the German ones.
   */
  category: CategoryKey;
  /** A name that `ToolIcon` knows. */
  icon: string;
  /** Extra words for the search. */
  keywords?: readonly string[];
};

/** In the order in which the tools page shows them. */
export const categories: Record<CategoryKey, ToolCategory> = {
  writing: {name: texts.categories.writing, icon: 'pen-tool'},
  code: {name: texts.categories.code, icon: 'terminal'},
  translate: {name: texts.categories.translate, icon: 'languages'},
  utility: {name: texts.categories.utility, icon: 'wrench'},
};

/**
 * Holds what does not depend on the language. The Record type rejects both a missing slug and an
 * unknown one, but `icon` is any string, so a misspelled icon name still type-checks. Icons need
 * not be unique: `id-card-a4` and `image-to-pdf` share `file-image`. The order of the entries has
 * no effect, because `tools` walks the keys of the texts and only looks up values here.
 */
const fixed: Record<ToolSlug, {category: CategoryKey; icon: string}> = {
  'json-formatter': {category: 'utility', icon: 'braces'},
  'password-gen': {category: 'utility', icon: 'key-round'},
  '2fa-authenticator': {category: 'utility', icon: 'shield-check'},
  'vok-qr': {category: 'utility', icon: 'flame'},
  'burn-after-reading': {category: 'utility', icon: 'link'},
  'uuid-gen': {category: 'utility', icon: 'fingerprint'},
  base64: {category: 'utility', icon: 'lock-keyhole'},
  'color-convert': {category: 'utility', icon: 'palette'},
  'word-counter': {category: 'utility', icon: 'hash'},
  timestamp: {category: 'utility', icon: 'calendar-clock'},
  'url-encode': {category: 'utility', icon: 'link'},
  'html-escape': {category: 'code', icon: 'code'},
  'text-diff': {category: 'utility', icon: 'diff'},
  'case-convert': {category: 'code', icon: 'a-large-small'},
  'cron-gen': {category: 'code', icon: 'clock'},
  'qr-code': {category: 'utility', icon: 'qr-code'},
  'qr-reader': {category: 'utility', icon: 'scan-line'},
  'optical-transfer': {category: 'utility', icon: 'radio'},
  'pdf-merge': {category: 'utility', icon: 'file-stack'},
  'pdf-split': {category: 'utility', icon: 'split'},
  'image-privacy': {category: 'utility', icon: 'file-image'},
  'id-card-a4': {category: 'utility', icon: 'file-image'},
  'image-to-pdf': {category: 'utility', icon: 'file-image'},
  'image-compress': {category: 'utility', icon: 'image-down'},
  'image-resize': {category: 'utility', icon: 'scaling'},
  'image-crop': {category: 'utility', icon: 'crop'},
  'markdown-preview': {category: 'code', icon: 'file-text'},
  'hash-gen': {category: 'utility', icon: 'shield-check'},
  'base-convert': {category: 'code', icon: 'binary'},
  'unit-converter': {category: 'utility', icon: 'arrow-left-right'},
  'cn-convert': {category: 'utility', icon: 'replace'},
  'rmb-convert': {category: 'utility', icon: 'circle-dollar-sign'},
  pinyin: {category: 'utility', icon: 'type'},
  relatives: {category: 'utility', icon: 'users'},
  'jwt-decode': {category: 'code', icon: 'ticket'},
  'sql-format': {category: 'code', icon: 'database'},
  'image-format': {category: 'utility', icon: 'image'},
  'regex-test': {category: 'code', icon: 'scan-search'},
  'json-to-ts': {category: 'code', icon: 'file-type'},
  'text-clean': {category: 'utility', icon: 'list-filter'},
  'unicode-convert': {category: 'utility', icon: 'file-code-2'},
  'utf8-encode': {category: 'utility', icon: 'file-digit'},
  'hex-encode': {category: 'utility', icon: 'hash'},
  'escape-encode': {category: 'utility', icon: 'shield'},
  'js-formatter': {category: 'code', icon: 'file-code'},
  'css-formatter': {category: 'code', icon: 'paintbrush'},
  'json-escape': {category: 'utility', icon: 'braces'},
  'morse-code': {category: 'utility', icon: 'radio'},
  'xml-json': {category: 'utility', icon: 'file-json'},
};

/**
 * Both slugs are filed under `code` in `fixed` and move to `utility` in a Chinese build. The set
 * holds plain strings, so renaming a slug in the texts raises no type error here; the move would
 * just stop applying.
 */
const chineseUtilities = new Set(['markdown-preview', 'base-convert']);

/**
 * Built once, when the module loads. `Object.keys` returns string keys in the order they were
 * written, which carries the order of the texts over to the list; the cast is needed because it is
 * typed as `string[]`. Later spreads win, so the Chinese override must follow `fixed`. With `zh`,
 * `markdown-preview` gets `code` from `fixed`, then `utility`, and keeps its icon `file-text`. In
 * other cases the condition is `false`, and spreading `false` adds nothing.
 */
export const tools: readonly ToolEntry[] = (Object.keys(texts.tools) as ToolSlug[]).map((slug) => ({
  slug,
  ...texts.tools[slug],
  ...fixed[slug],
  ...(buildLocale === 'zh' && chineseUtilities.has(slug) && {category: 'utility'}),
}));

/**
 * Accepts any string, such as a slug taken from a route or a stored list, and returns `undefined`
 * when no tool has it, so callers must handle that case. The match is exact and case-sensitive.
 * Slugs are object keys and therefore unique, so the first match is the only one. Searching the
 * list also means that a word like `constructor` finds nothing, whereas indexing an object with it
 * would reach an inherited member.
 */
export const findTool = (slug: string) => tools.find((tool) => tool.slug === slug);
