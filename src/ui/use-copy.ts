/** Copies texts, and marks for a moment what was copied. */
import {useRef, useState} from 'react';
import texts from '#texts/lib';
import {announce} from '../lib/announce.ts';
import {writeToClipboard} from '../lib/clipboard.ts';

export function useCopy(durationMs = 1500) {
  const [copiedKey, setCopiedKey] = useState<string>();
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Rejects, and marks nothing, when the text did not reach the clipboard. */
  const copy = async (text: string, key = text) => {
    await writeToClipboard(text);
    announce(texts.copied.replace('✓', '')); // which would be read as “check mark”
    setCopiedKey(key);
    clearTimeout(reset.current);
    reset.current = setTimeout(() => setCopiedKey(undefined), durationMs);
  };
  const isCopied = (key?: string) => (key === undefined ? copiedKey !== undefined : copiedKey === key);
  return {copy, isCopied, copiedKey};
}
