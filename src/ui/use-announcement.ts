import {useEffect, useRef} from 'react';
import {announce} from '../lib/announce.ts';

/** Says the text whenever it changes, but not the one that the screen begins with. An empty text is a pause. */
export function useAnnouncement(text: string) {
  const last = useRef(text);
  useEffect(() => {
    if (text && text !== last.current) announce(text);
    last.current = text;
  }, [text]);
}
