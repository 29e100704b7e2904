import {useId} from 'react';
import {CopyButton} from '../ui/CopyButton.tsx';
import {useCopy} from '../ui/use-copy.ts';

type Card = {copyKey: string; heading: string; text: string};

/** Several results of one input, each on a card with its copy button. They belong in a `result-stack`. */
export function CopyCards({cards}: {cards: readonly Card[]}) {
  const clipboard = useCopy();
  const id = useId();
  return cards.map(({copyKey, heading, text}, index) => (
    <div key={heading} className="result-card">
      <div className="result-heading">
        <h2 id={id + index}>{heading}</h2>
        <CopyButton text={text} copyKey={copyKey} clipboard={clipboard} describedBy={id + index} />
      </div>
      <pre className="result-text" translate="no">
        {text}
      </pre>
    </div>
  ));
}
