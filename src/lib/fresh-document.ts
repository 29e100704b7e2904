/** What a document can't load any more, the next one can. */

/**
 * WebKit remembers a failed preload even in the next document, until the file is asked for in another way. Rejects while
 * the host can't be reached. It uses nothing from outside: a page that got no script carries this function's source.
 */
export const forgetFailedScripts = () => {
  const files = [location, ...document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]')];
  return Promise.all(files.map(({href}) => fetch(href, {cache: 'reload'})));
};

/** Does nothing while the host can't be reached: the browser's own error page would take this one's place. */
export const reloadPage = () =>
  forgetFailedScripts().then(
    () => location.reload(),
    () => {},
  );
