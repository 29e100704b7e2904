/** The words that many tools share. `glossary.md` beside this file tells which terms each language uses. */
const texts = {
  copy: 'Copy',
  copied: 'Copied ✓',
  clear: 'Clear',
  swap: 'Swap',
  encode: {
    label: 'Encode',
    inputLabel: 'Input text',
    placeholder: 'Enter the text to encode…',
    heading: 'Encoded output',
    failure: 'Encoding failed',
  },
  decode: {
    label: 'Decode',
    heading: 'Decoded output',
  },
  result: 'Result',
  resultReady: 'Result ready',
  escape: 'Escape',
  unescape: 'Unescape',
  escapedInput: 'Escaped input',
  liveHint: 'The result updates as you type.',
  blankInput: 'Please enter some text',
  library: {
    loading: 'Loading…',
    failed: 'Part of this tool didn’t load. Try again, or reload the page.',
    retry: 'Try again',
    reload: 'Reload page',
  },
  processedLocally: 'Processed entirely in your browser — no data is sent to any server',
  staysOnDevice: 'Processed entirely in your browser — files never leave your device',
};

/**
 * Derived from the English object, so a key added there is at once demanded of each file that says
 * `satisfies Texts`. Without `as const` the values widen to plain `string`, which lets a
 * translation say `Kopieren` where English has `Copy`.
 */
export type Texts = typeof texts;
/**
 * The translations import the type alone; this value is for code that shows the English words.
 */
export default texts;
