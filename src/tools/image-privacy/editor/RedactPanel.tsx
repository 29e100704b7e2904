/** The three ways to a black box: the scan, the pointer, the keyboard. */
import type {SubmitEvent} from 'react';
import texts from '#texts/tools/image-privacy';
import {Button} from '../../../ui/Button.tsx';
import {Disclosure} from '../../../ui/Disclosure.tsx';
import {selectedOnPress} from '../../../ui/selected-on-press.ts';
import type {StitchLayout} from '../picture/stitch-layout.ts';
import {addArea, type Editor, isDetecting, patch, undoRedaction} from './editor-state.ts';
import {handOnFocus} from './focus-open-tab.ts';
import {ScanControls} from './ScanControls.tsx';

export function RedactPanel({state, edit}: Editor) {
  const {firstCorner, layout} = state;
  const count = state.redactionGroups.length;
  const {hint, secondCorner, undo, cancelCorner} = texts.redact;
  return (
    <div className="privacy-panel">
      <ScanControls state={state} edit={edit} />
      <div className="privacy-draw">
        <p aria-live="polite" data-other-hint={firstCorner ? hint : secondCorner}>
          <span>{firstCorner ? secondCorner : hint}</span>
        </p>
        <Button
          variant="secondary"
          small
          disabled={count === 0 || isDetecting(state)}
          onClick={handOnFocus(() => edit(undoRedaction))}
        >
          {count > 0 ? `${undo} (${count})` : undo}
        </Button>
        {firstCorner && (
          <Button variant="secondary" small onClick={handOnFocus(() => edit(patch({firstCorner: undefined})))}>
            {cancelCorner}
          </Button>
        )}
        {layout && <PixelForm state={state} edit={edit} layout={layout} />}
      </div>
    </div>
  );
}

function PixelForm({state, edit, layout}: Editor & {layout: StitchLayout}) {
  const fields = [
    {name: 'left', min: 0, max: layout.width - 1},
    {name: 'top', min: 0, max: layout.height - 1},
    {name: 'width', min: 1, max: layout.width},
    {name: 'height', min: 1, max: layout.height},
  ] as const;

  const submit = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    const form = new FormData(event.currentTarget);
    const [x = 0, y = 0, width = 0, height = 0] = fields.map(({name}) => Number(form.get(name)));
    edit(addArea({x, y}, {x: x + width, y: y + height}));
    edit(patch({spotlight: {x, y}}));
  };

  return (
    <Disclosure summary={texts.pixelForm.title}>
      <form className="privacy-fields" onSubmit={submit}>
        {fields.map((field) => (
          <label key={field.name} className="field">
            <span className="field-label">{`${texts.pixelForm[field.name]} (px)`}</span>
            <input
              className="field-input"
              type="number"
              autoComplete="off"
              inputMode="numeric"
              required
              defaultValue={field.min}
              {...selectedOnPress}
              {...field}
            />
          </label>
        ))}
        <Button type="submit" variant="secondary" disabled={state.detectionState === 'busy'}>
          {texts.pixelForm.add}
        </Button>
      </form>
    </Disclosure>
  );
}
