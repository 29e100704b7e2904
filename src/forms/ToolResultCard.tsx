import {useCopy} from '../files/use-copy.ts';
import {CopyButton} from './CopyButton.tsx';

/** A text that a tool made, ready to be copied; nothing is drawn for an empty one. */
export function ToolResultCard({heading, output}: {heading: string; output: string}) {
  const clipboard = useCopy();
  if (!output) return null;
  return (
    <section className="result-card" aria-live="polite">
      <div className="result-heading">
        <h3>{heading}</h3>
        <CopyButton text={output} copyKey="result" clipboard={clipboard} />
      </div>
      <pre className="result-text">{output}</pre>
    </section>
  );
}
