import {useEffect, useState} from 'react';
import {flushSync} from 'react-dom';

/**
 * A page that is left may live on in the browser's page cache, and Back shows it as it was. A form that holds a secret
 * takes `visit` as its `key`: it is then thrown away on leaving, with its fields, their undo history and its running work.
 */
export function usePageVisit() {
  const [state, setState] = useState({visit: 0, isAway: false});
  useEffect(() => {
    const watch = new AbortController();
    // At once, because the page is frozen before React would get round to it.
    const leave = () => flushSync(() => setState(({visit}) => ({visit: visit + 1, isAway: true})));
    addEventListener('pagehide', leave, {signal: watch.signal});
    addEventListener('pageshow', () => setState(({visit}) => ({visit, isAway: false})), {signal: watch.signal});
    return () => watch.abort();
  }, []);
  return state;
}
