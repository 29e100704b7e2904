import type {Ref} from 'react';
import {CopyButton} from '../ui/CopyButton.tsx';
import {LiveResult} from '../ui/LiveResult.tsx';
import {useCopy} from '../ui/use-copy.ts';
import {splitIntoBlocks} from './split-into-blocks.ts';
import './tool-result-card.css';

type Props = {
  ref?: Ref<HTMLElement>;
  heading: string;
  output: string;
  /** Lines break only at blanks. For a text whose words are all short. */
  keepsWordsWhole?: boolean;
  /** The output is running text in this language, and is drawn with that language's glyphs. */
  lang?: string;
  /** The button stops saying "copied" as soon as this changes. */
  copyKey?: string;
};

/** A text that a tool made, ready to be copied. Nothing is drawn for an empty one. */
export function ToolResultCard({ref, heading, output, keepsWordsWhole, lang, copyKey = 'result'}: Props) {
  const clipboard = useCopy();
  return (
    <LiveResult ref={ref} className="result-card">
      {output && (
        <>
          <div className="result-heading">
            <h3>{heading}</h3>
            <CopyButton text={output} copyKey={copyKey} clipboard={clipboard} />
          </div>
          <ResultText output={output} keepsWordsWhole={keepsWordsWhole} lang={lang} />
        </>
      )}
    </LiveResult>
  );
}

/** An element for each word is affordable in so many blocks: in Morse code, some 16,000 letters. */
const BLOCKS_OF_WHOLE_WORDS = 8;

/** Laying out millions of characters takes seconds, so of a long text only the blocks in view are laid out. */
function ResultText({output, keepsWordsWhole, lang}: Pick<Props, 'output' | 'keepsWordsWhole' | 'lang'>) {
  const [first, ...rest] = splitIntoBlocks(output).map((block, index) =>
    keepsWordsWhole && index < BLOCKS_OF_WHOLE_WORDS ? wholeWords(block) : block,
  );
  // With no blank to break at, lines that are all full read better than breaks at some stroke or hyphen.
  const isUnbroken = !lang && !/\s/.test(output);
  return (
    <pre className="result-text" translate="no" data-unbroken={isUnbroken || undefined} lang={lang}>
      {first}
      {rest.map((block, index) => (
        <span key={index} className="result-block">
          {block}
        </span>
      ))}
    </pre>
  );
}

const wholeWords = (text: string) =>
  text.split(/(\s+)/).map((piece, index) =>
    index % 2 ? (
      piece
    ) : (
      <span key={index} className="result-word">
        {piece}
      </span>
    ),
  );
