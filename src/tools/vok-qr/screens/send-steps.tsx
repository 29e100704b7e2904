import {Flame} from 'lucide-react';
import texts from '#texts/tools/vok-qr';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {Field} from '../../../ui/fields.tsx';
import {edition} from '../edition.ts';
import {countMessageBytes, isValidMessage, VOK_MESSAGE_MAX_BYTES} from '../engine/engine.ts';
import type {FlowProps} from '../flow/use-vok-flow.ts';
import {VokQrImport} from '../import/VokQrImport.tsx';
import {ImportSuccess, PanelHeading} from './pieces.tsx';
import {VokQrResult} from './VokQrResult.tsx';

export const InboxStep = ({flow}: FlowProps) => (
  <div className="vok-panel">
    <PanelHeading {...texts.inbox} />
    <VokQrImport target="inbox" label={texts.inbox.importLabel} onRead={(text) => flow.importInbox(text)} />
  </div>
);

export const MessageStep = ({flow, state: {messageText, busy}}: FlowProps) => (
  <div className="vok-panel">
    <ImportSuccess title={texts.message.imported} hint={texts.message.importedHint} />
    <MessageField text={messageText} onChange={(text) => flow.write(text)} />
    <Button disabled={busy || !isValidMessage(messageText)} onClick={() => flow.createCapsule()}>
      <Flame size={18} />
      {busy ? texts.message.busy : texts.message.button}
    </Button>
    <button type="button" className="app-text-button" disabled={busy} onClick={() => flow.dropInbox()}>
      {texts.message.importOther}
    </button>
  </div>
);

/** The browser's helpers are off: they would keep the text, and bring it back with the Back button. */
function MessageField({text, onChange}: {text: string; onChange: (text: string) => void}) {
  const bytes = countMessageBytes(text);
  const excess = bytes - VOK_MESSAGE_MAX_BYTES;
  return (
    <Field id="vok-message" label={texts.message.label}>
      <textarea
        id="vok-message"
        className="field-input"
        rows={6}
        placeholder={texts.message.placeholder}
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        aria-invalid={excess > 0}
        aria-describedby={edition.counterId}
        value={text}
        onChange={(event) => onChange(event.target.value)}
      />
      <p id={edition.counterId} className="field-help vok-counter">
        {fillText(texts.message.counter, {n: bytes, max: VOK_MESSAGE_MAX_BYTES})}
        {excess > 0 && fillText(texts.message.tooLong, {excess})}
      </p>
    </Field>
  );
}

export const ResultStep = ({state}: FlowProps) =>
  state.capsuleQrImage && (
    <div className="vok-panel">
      <VokQrResult dataUrl={state.capsuleQrImage} filename="vok-message.png" label={texts.result.image} />
      <p className="vok-hint">{texts.result.hint}</p>
    </div>
  );
