import {CopyButton} from '../ui/CopyButton.tsx';
import {LiveResult} from '../ui/LiveResult.tsx';
import {useCopy} from '../ui/use-copy.ts';
import {splitIntoBlocks} from './split-into-blocks.ts';
import './tool-result-card.css';

type Props = {
  heading: string;
  output: string;
  /** Lines break only at blanks. For a text whose words are all short. */
  keepsWordsWhole?: boolean;
};

/** A text that a tool made, ready to be copied. Nothing is drawn for an empty one. */
export function ToolResultCard({heading, output, keepsWordsWhole}: Props) {
  const clipboard = useCopy();
  return (
    <LiveResult className="result-card">
      {output && (
        <>
          <div className="result-heading">
            <h3>{heading}</h3>
            <CopyButton text={output} copyKey="result" clipboard={clipboard} />
          </div>
          <ResultText output={output} keepsWordsWhole={keepsWordsWhole} />
        </>
      )}
    </LiveResult>
  );
}

/**
 * Laying out millions of characters takes seconds, so of a long text only the blocks in view are laid out, and only
 * the first block affords an element for each word.
 */
function ResultText({output, keepsWordsWhole}: Omit<Props, 'heading'>) {
  const [first = '', ...rest] = splitIntoBlocks(output);
  return (
    <pre className="result-text">
      {keepsWordsWhole ? wholeWords(first) : first}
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
