import {Check, Flame, ScanLine} from 'lucide-react';
import texts from '#texts/tools/vok-qr';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {useRevealed} from '../../../ui/use-revealed.ts';
import {edition} from '../edition.ts';
import {canReceive} from '../flow/state.ts';
import type {FlowProps} from '../flow/use-vok-flow.ts';
import {VokQrImport} from '../import/VokQrImport.tsx';
import {ImportSuccess, PanelHeading} from './pieces.tsx';
import {VokQrResult} from './VokQrResult.tsx';

export const CreateStep = ({flow, state}: FlowProps) => (
  <div className="vok-panel">
    <PanelHeading {...texts.create} />
    <Button disabled={state.busy || !canReceive(state)} onClick={() => flow.createInbox()}>
      <Flame size={18} />
      {state.busy ? texts.create.busy : texts.create.button}
    </Button>
  </div>
);

export const ShareStep = ({flow, state}: FlowProps) =>
  state.inboxQrImage && (
    <div className="vok-panel">
      <div className="vok-next-step">
        <strong>{texts.share.nextTitle}</strong>
        <small>{texts.share.nextHint}</small>
        <Button variant="secondary" small onClick={() => flow.continueToOpen()}>
          <ScanLine size={16} />
          {texts.share.nextButton}
        </Button>
      </div>
      <VokQrResult dataUrl={state.inboxQrImage} filename="vok-inbox.png" label={texts.share.image} />
      <p className="vok-hint">{texts.share.hint}</p>
    </div>
  );

export function OpenStep(props: FlowProps) {
  if (props.state.revealedMessage) return <Opened {...props} />;
  return props.state.position.inboxConsumed ? <Finished {...props} /> : <Unopened {...props} />;
}

function Unopened({flow, state}: FlowProps) {
  const isImported = state.position.receivedCapsulePayload !== '';
  return (
    <div className="vok-panel">
      <PanelHeading {...texts.open} />
      {isImported ? (
        <ImportSuccess
          title={texts.open.imported}
          hint={texts.open.importedHint}
          takesFocus={edition.tellsImportBy === 'focus'}
        />
      ) : (
        <VokQrImport target="capsule" label={texts.open.importLabel} onRead={(text) => flow.importCapsule(text)} />
      )}
      <Button
        variant="secondary"
        className="vok-danger"
        disabled={state.busy || !isImported || !canReceive(state)}
        onClick={() => flow.openOnce()}
      >
        <Flame size={18} />
        {state.busy ? texts.open.busy : texts.open.button}
      </Button>
      {isImported && (
        <button type="button" className="app-text-button" disabled={state.busy} onClick={() => flow.dropCapsule()}>
          {texts.open.importOther}
        </button>
      )}
    </div>
  );
}

const Opened = ({state}: FlowProps) => (
  <div ref={useRevealed<HTMLDivElement>(true)} className="result-card vok-opened">
    {/* A listener hears the message with the heading: half a minute is too short to look for it. */}
    <h3 className="sr-only" tabIndex={-1} aria-describedby="vok-message">
      {texts.opened.heading}
    </h3>
    <div className="vok-burn-timer" role="timer">
      <Flame size={20} />
      <span>{fillText(texts.opened.timer, {n: state.secondsLeft})}</span>
    </div>
    <p id="vok-message" dir="auto" translate="no">
      {state.revealedMessage}
    </p>
  </div>
);

const Finished = ({flow, state}: FlowProps) => (
  <div className="result-card vok-complete">
    <Check size={28} />
    <h3 tabIndex={-1}>{texts.finished.heading}</h3>
    <p className="vok-hint">{texts.finished.hint}</p>
    <Button disabled={state.busy} onClick={() => flow.startOver('receive')}>
      {texts.finished.button}
    </Button>
  </div>
);
