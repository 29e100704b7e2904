/** A pause in long work, in which the page can draw and answer a touch. */
export const yieldToPage = () => new Promise<void>((resume) => setTimeout(resume));
