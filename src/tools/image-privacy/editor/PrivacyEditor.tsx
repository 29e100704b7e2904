/** The working area: three panels over one picture, and the button that turns it into a file. */
import {useEffect, useId, useLayoutEffect, useRef, useState} from 'react';
import texts from '#texts/tools/image-privacy';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {ChoiceButtons} from '../../../ui/ChoiceButtons.tsx';
import {InputField} from '../../../ui/fields.tsx';
import {ToolErrorNotice} from '../../../ui/notices.tsx';
import {StatusLine} from '../../../ui/StatusLine.tsx';
import {useAnnouncement} from '../../../ui/use-announcement.ts';
import {useKeptFocus} from '../../../ui/use-kept-focus.ts';
import {useRevealed} from '../../../ui/use-revealed.ts';
import type {EditorSource} from '../picture/stitch-layout.ts';
import {ArrangePanel} from './ArrangePanel.tsx';
import {EditorPreview} from './EditorPreview.tsx';
import {canExport, canReset, type Editor, isDrawn, openTab, patch, resetEdits, writeWatermark} from './editor-state.ts';
import {focusOpenTab, handOnFocus} from './focus-open-tab.ts';
import {RedactPanel} from './RedactPanel.tsx';
import {useEditor} from './use-editor.ts';

type Props = {
  /** Read once: another pick needs another editor. */
  originals: readonly EditorSource[];
  /** Gets the finished PNG, and nothing as soon as that no longer matches the edits. */
  onOutput: (output: File | undefined) => void;
};

const MAX_WATERMARK_LENGTH = 100;

const panels = {arrange: ArrangePanel, redact: RedactPanel, watermark: WatermarkPanel};
const tabs = (['arrange', 'redact', 'watermark'] as const).map((key) => ({key, label: texts.tabs[key]}));

export function PrivacyEditor({originals, onOutput}: Props) {
  const [canvas, setCanvas] = useState<HTMLCanvasElement | null>(null);
  const {state, edit} = useEditor(originals, canvas);
  useAnnouncement(fillText(texts.redact.covered, {n: state.redactionGroups.length}));
  const Panel = panels[state.activeTab];
  useLayoutEffect(() => onOutput(state.output), [onOutput, state.output]);

  // On a phone the editor fills the screen. On a wide one it has no box of its own, and the page stays where it is.
  const section = useRef<HTMLElement>(null);
  useEffect(() => {
    section.current!.scrollIntoView({block: 'start'});
    if (document.activeElement?.closest('.file-picker')) focusOpenTab(); // the picker may be out of sight now
  }, []);

  return (
    <section ref={section} className="privacy-editor" aria-label={texts.editor.label}>
      <fieldset className="privacy-tabs" aria-label={texts.editor.tools}>
        <ChoiceButtons
          choices={originals.length > 1 ? tabs : tabs.slice(1)}
          isChosen={({key}) => key === state.activeTab}
          onPress={({key}) => edit(openTab(key))}
        />
      </fieldset>
      <Panel state={state} edit={edit} />
      {state.layout && <EditorPreview state={state} edit={edit} layout={state.layout} canvasRef={setCanvas} />}
      <ToolErrorNotice message={isDrawn(state) ? '' : texts.editor.cannotDraw} />
      <ExportControls state={state} edit={edit} />
    </section>
  );
}

function WatermarkPanel({state, edit}: Editor) {
  return (
    <InputField
      id={useId()}
      label={texts.watermark.label}
      placeholder={texts.watermark.placeholder}
      maxLength={MAX_WATERMARK_LENGTH}
      value={state.watermarkText}
      onChange={(text) => edit(writeWatermark(text))}
    />
  );
}

function ExportControls({state, edit}: Editor) {
  const {exportState} = state;
  const row = useKeptFocus(exportState === 'busy');
  // While there are suggestions to apply or a file to save, that is the next step.
  const isNextStep = !state.candidates && exportState !== 'ready';
  return (
    <>
      <div ref={row} className="action-row">
        <Button
          variant={isNextStep ? 'primary' : 'secondary'}
          disabled={!canExport(state)}
          onClick={() => edit(patch({exportState: 'busy', output: undefined}))}
        >
          {exportState === 'busy' ? texts.editor.generating : texts.editor.generate}
        </Button>
        <Button variant="secondary" disabled={!canReset(state)} onClick={handOnFocus(() => edit(resetEdits))}>
          {texts.editor.reset}
        </Button>
      </div>
      <StatusLine done>{exportState === 'ready' && texts.editor.ready}</StatusLine>
      {exportState === 'error' && <ExportFailure />}
    </>
  );
}

/** The buttons stand at the foot of a phone's screen, and this below them. */
function ExportFailure() {
  return (
    <div ref={useRevealed<HTMLDivElement>(true)}>
      <ToolErrorNotice message={texts.editor.failed} />
    </div>
  );
}
