/** From two photos over their corners and the watermark to the finished PDF. */
import type {ReactNode} from 'react';
import libraryTexts from '#texts/lib';
import texts from '#texts/tools/id-card-a4';
import type {FileOutput} from '../../files/file-output.ts';
import {Button} from '../../ui/Button.tsx';
import {InputField} from '../../ui/fields.tsx';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {useKeptFocus} from '../../ui/use-kept-focus.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {CardPhotos} from './CardPhotos.tsx';
import {SheetPreview} from './sheet/SheetPreview.tsx';
import {CornerEditor} from './side/CornerEditor.tsx';
import type {Sides} from './side/side.ts';
import {useIdCardEditor} from './use-id-card-editor.ts';

const MAX_MARK_LENGTH = 48;

type Props = {
  /** The front and the back. */
  initialFiles?: readonly File[];
  allowCamera?: boolean;
  renderOutput: (output: FileOutput) => ReactNode;
};

export function IdCardA4Editor({initialFiles, allowCamera = true, renderOutput}: Props) {
  const {state, dispatch, loadIntoSlot, makePdf} = useIdCardEditor(initialFiles);
  const {sides, activeSide, presented, mark, output, working, error} = state;
  const side = sides[activeSide];
  const editor = useKeptFocus(working, '.id-card-output button');
  const stage = useRevealed<HTMLDivElement>(presented);
  const alert = useRevealed<HTMLDivElement>(error);
  const result = useRevealed(output);

  return (
    <div ref={editor} className="tool-form id-card">
      <fieldset className="id-card-fields" disabled={working}>
        <div className="id-card-column">
          <CardPhotos
            sides={sides}
            activeSide={activeSide}
            allowCamera={allowCamera}
            onPhoto={loadIntoSlot}
            onActivate={(slot) => dispatch({kind: 'activated', slot})}
            onSwap={() => dispatch({kind: 'swapped'})}
          />
          {side && (
            <div ref={stage} className="id-card-adjusting">
              <CornerEditor
                side={side}
                sideName={texts.sides[activeSide]!}
                onChange={(side) => dispatch({kind: 'adjusted', side})}
              />
            </div>
          )}
        </div>
        <div className="id-card-column">
          <InputField
            id="id-card-mark"
            label={texts.watermark}
            placeholder={texts.placeholder}
            maxLength={MAX_MARK_LENGTH}
            value={mark}
            onChange={(mark) => dispatch({kind: 'marked', mark})}
          />
          <Proof sides={sides} mark={mark} />
          {!output && (
            <Button disabled={!sides.every(Boolean)} onClick={makePdf}>
              {working ? texts.busy : texts.make}
            </Button>
          )}
        </div>
      </fieldset>
      {error && (
        <div ref={alert}>
          <ToolErrorNotice message={error.text === 'loadError' ? libraryTexts.library.failed : texts[error.text]} />
        </div>
      )}
      <section ref={result} className={output ? 'result-card id-card-output' : 'sr-only'}>
        <StatusLine done>{output && texts.available}</StatusLine>
        {output && renderOutput(output)}
      </section>
    </div>
  );
}

const Proof = ({sides, mark}: {sides: Sides; mark: string}) => (
  <section className="id-card-section">
    <h2>{texts.preview}</h2>
    <p>{`${texts.measure} · ${texts.print}`}</p>
    {sides.some(Boolean) && (
      <div className="id-card-proof">
        <SheetPreview sides={sides} mark={mark} title={texts.preview} />
      </div>
    )}
  </section>
);
