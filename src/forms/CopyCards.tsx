import {CopyButton} from '../ui/CopyButton.tsx';
import {useCopy} from '../ui/use-copy.ts';

type Card = {copyKey: string; heading: string; text: string};

/** Several results of one input, each on a card with its copy button. They belong in a `result-stack`. */
export function CopyCards({cards}: {cards: readonly Card[]}) {
  const clipboard = useCopy();
  return cards.map(({copyKey, heading, text}) => (
    <div key={heading} className="result-card">
      <div className="result-heading">
        <h2>{heading}</h2>
        <CopyButton text={text} copyKey={copyKey} clipboard={clipboard} />
      </div>
      <pre className="result-text">{text}</pre>
    </div>
  ));
}
