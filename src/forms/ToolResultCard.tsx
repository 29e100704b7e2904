import {CopyButton} from '../ui/CopyButton.tsx';
import {useCopy} from '../ui/use-copy.ts';
import {splitIntoBlocks} from './split-into-blocks.ts';
import './tool-result-card.css';

/**
 * A text that a tool made, ready to be copied. Nothing is drawn for an empty one, but the live region stays:
 * screen readers pass over a region that arrives together with its content.
 */
export function ToolResultCard({heading, output}: {heading: string; output: string}) {
  const clipboard = useCopy();
  return (
    <section className={output ? 'result-card' : 'result-awaited'} aria-live="polite">
      {output && (
        <>
          <div className="result-heading">
            <h3>{heading}</h3>
            <CopyButton text={output} copyKey="result" clipboard={clipboard} />
          </div>
          <ResultText text={output} />
        </>
      )}
    </section>
  );
}

/** Laying out millions of characters takes seconds, so of a long text only the blocks in view are laid out. */
function ResultText({text}: {text: string}) {
  const [first, ...rest] = splitIntoBlocks(text);
  return (
    <pre className="result-text">
      {first}
      {rest.map((block, index) => (
        <span key={index} className="result-block">
          {block}
        </span>
      ))}
    </pre>
  );
}
