/** The order of the images, and the rows trimmed off each. */
import {type MouseEvent, useId, useRef} from 'react';
import {flushSync} from 'react-dom';
import texts from '#texts/tools/image-privacy';
import {announce} from '../../../lib/announce.ts';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {InputField} from '../../../ui/fields.tsx';
import type {EditorSource} from '../picture/stitch-layout.ts';
import {type Edit, type Editor, maxTrim, moveSource, removeSource, showEdge, trimSource} from './editor-state.ts';
import {focusOpenTab} from './focus-open-tab.ts';

export const ArrangePanel = ({state, edit}: Editor) => (
  <div className="privacy-panel">
    <p>{texts.arrange.intro}</p>
    <ol className="privacy-sources">
      {state.sources.map((source, index) => (
        <SourceEntry key={source.id} source={source} index={index} count={state.sources.length} edit={edit} />
      ))}
    </ol>
  </div>
);

type EntryProps = {source: EditorSource; index: number; count: number; edit: Editor['edit']};

function SourceEntry({source, index, count, edit}: EntryProps) {
  const id = useId();
  const entry = useRef<HTMLLIElement>(null);
  const title = `${index + 1}. ${source.name}`;

  const button = (name: 'moveUp' | 'moveDown' | 'remove', change: Edit, disabled: boolean) => (
    <Button
      variant="secondary"
      small
      aria-label={fillText(texts.arrange[`${name}Label`], {n: index + 1})}
      disabled={disabled}
      onClick={(event) => follow(entry.current!, event, () => edit(change))}
    >
      {texts.arrange[name]}
    </Button>
  );

  return (
    <li ref={entry}>
      <strong>{title}</strong>
      <div className="privacy-row">
        {button('moveUp', moveSource(index, -1), index === 0)}
        {button('moveDown', moveSource(index, 1), index === count - 1)}
        {button('remove', removeSource(index), count === 1)}
      </div>
      <div className="privacy-fields">
        {(['top', 'bottom'] as const).map((edge) => (
          <InputField
            key={edge}
            id={id + edge}
            label={texts.arrange[edge]}
            aria-label={`${title} · ${texts.arrange[edge]}`}
            type="number"
            inputMode="numeric"
            min={0}
            max={maxTrim(source, edge)}
            value={String(source[edge])} // given a number, React would leave "05" standing
            onChange={(typed) => edit(trimSource(index, edge, typed))}
            onFocus={() => edit(showEdge(index, edge))}
          />
        ))}
      </div>
    </li>
  );
}

/** The list, the focus and what is said go with an image that moves, and on to its neighbour when it is removed. */
function follow(entry: HTMLElement, {currentTarget: pressed}: MouseEvent<HTMLButtonElement>, change: () => void) {
  const neighbour = entry.nextElementSibling ?? entry.previousElementSibling;
  flushSync(change);
  const shown = entry.isConnected ? entry : neighbour;
  const next = pressed.isConnected && !pressed.disabled ? pressed : shown?.querySelector<HTMLElement>('button:enabled');
  if (next) next.focus({preventScroll: true});
  else focusOpenTab(); // the last image can be neither moved nor removed
  announce(shown?.querySelector('strong')?.textContent ?? '');
  shown?.scrollIntoView({block: 'nearest'});
}
