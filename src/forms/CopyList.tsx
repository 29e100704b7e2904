import {useId} from 'react';
import {CopyButton} from '../ui/CopyButton.tsx';
import type {useCopy} from '../ui/use-copy.ts';
import './copy-list.css';

type Props = {
  /** A row's key is also its copy key. */
  rows: readonly {key: string; label?: string; value: string; copyText?: () => string}[];
  clipboard: ReturnType<typeof useCopy>;
};

/** Short results, one to a row, each with its copy button. It belongs in a `result-card`. */
export function CopyList({rows, clipboard}: Props) {
  const id = useId();
  return (
    <ul className="copy-list">
      {rows.map(({key, label, value, copyText}, index) => (
        <li key={key}>
          <div className="copy-list-entry">
            {label && (
              <span id={id + index} className="field-label">
                {label}
              </span>
            )}
            <code id={label ? undefined : id + index} translate="no">
              {value}
            </code>
          </div>
          <CopyButton text={copyText ?? value} copyKey={key} clipboard={clipboard} describedBy={id + index} />
        </li>
      ))}
    </ul>
  );
}
