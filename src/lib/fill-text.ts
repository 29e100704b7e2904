/** Puts values into a text's places: `fillText('{n} tools found', {n: 3})`. */
export const fillText = (text: string, values: Record<string, string | number>) =>
  text.replace(/\{(\w+)\}/g, (place, name) => String(values[name] ?? place));
