import texts from '#texts/browser';

const examples = new Map(Object.entries(texts.examples));

/** What a tool turns into what, as "Hello → SGVsbG8=". The search reads it too. */
export function getToolCardExample(slug: string) {
  const example = examples.get(slug);
  if (!example) throw new Error(`Missing tool card example: ${slug}`);
  return example.replace('{website}', import.meta.env.APP_WEBSITE);
}

const ARROW = ' → ';

/** Only the first arrow divides input from output; an example without one is both. */
export function splitToolCardExample(example: string) {
  const [input = '', ...rest] = example.split(ARROW);
  return {input, output: rest.join(ARROW) || input};
}
