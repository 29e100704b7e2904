/** A pause in long work, in which the page can draw and answer a touch. */
export const yieldToPage = () => new Promise<void>((resume) => setTimeout(resume));

/** Waits until what was just put on the page has been drawn. A page in the background draws nothing and goes on. */
export const afterNextPaint = () =>
  new Promise<void>((resume) => {
    requestAnimationFrame(() => setTimeout(resume));
    setTimeout(resume, document.hidden ? 0 : 200);
  });
