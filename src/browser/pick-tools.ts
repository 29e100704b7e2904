import type {ToolEntry} from '../shell/catalogue/catalogue.ts';

/** The tools that a list of slugs names, in its order and each once. An unknown slug is passed over. */
export const pickTools = (tools: readonly ToolEntry[], slugs: readonly string[]) =>
  [...new Set(slugs)].flatMap((slug) => tools.find((tool) => tool.slug === slug) ?? []);
