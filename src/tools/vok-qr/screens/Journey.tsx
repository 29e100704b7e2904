/** The frame around the three steps of receiving or of sending. */

import {Link, RotateCcw} from 'lucide-react';
import {useRef} from 'react';
import texts from '#texts/tools/vok-qr';
import {fillText} from '../../../lib/fill-text.ts';
import {Button} from '../../../ui/Button.tsx';
import {RevealedAlert} from '../../../ui/RevealedAlert.tsx';
import {useKeptFocus} from '../../../ui/use-kept-focus.ts';
import {edition} from '../edition.ts';
import {stepNumber} from '../flow/state.ts';
import type {FlowProps} from '../flow/use-vok-flow.ts';
import {KeyStoreNotice} from './ChooseScreen.tsx';
import type {LinkButton} from './pieces.tsx';
import {CreateStep, OpenStep, ShareStep} from './receive-steps.tsx';
import {InboxStep, MessageStep, ResultStep} from './send-steps.tsx';

const panels = {
  create: CreateStep,
  share: ShareStep,
  open: OpenStep,
  inbox: InboxStep,
  message: MessageStep,
  result: ResultStep,
};

export function Journey({flow, state, link}: FlowProps & {link?: LinkButton}) {
  const {position, busy, confirmingReset} = state;
  const journey = useKeptFocus(busy);
  const startOver = useRef<HTMLButtonElement>(null);
  const isReceiving = position.mode === 'receive';
  const step = isReceiving ? position.receiveStep : position.sendStep;
  const label = isReceiving ? texts.journey.receive : texts.journey.send;
  const offersLink = link && (step === 'share' || step === 'open') && !state.revealedMessage && !confirmingReset;
  const Panel = panels[step];
  const keep = () => {
    flow.keepFlow();
    startOver.current!.focus();
  };

  return (
    <div ref={journey} className="vok-journey">
      <header className="vok-journey-header">
        <p id="vok-step">{fillText(texts.journey.step, {label, n: stepNumber(position)})}</p>
        <h2 tabIndex={-1} aria-describedby="vok-step">
          {texts.steps[step]}
        </h2>
        <Button ref={startOver} variant="secondary" small disabled={busy} onClick={() => flow.requestStartOver()}>
          <RotateCcw size={16} />
          {texts.reset.button}
        </Button>
      </header>
      <div className="vok-progress" aria-hidden="true">
        <span data-step={stepNumber(position)} />
      </div>
      {confirmingReset && <ResetConfirmation busy={busy} onDiscard={() => flow.startOver()} onKeep={keep} />}
      <RevealedAlert className="vok-protection-notice" text={state.protectionNotice} />
      {offersLink && (
        <Button variant="secondary" small disabled={busy} {...link}>
          <Link size={16} />
          {texts.journey.createLink}
        </Button>
      )}
      <Panel flow={flow} state={state} />
      {isReceiving && <KeyStoreNotice {...state.keyStore} />}
      <RevealedAlert className="error-notice vok-error" text={state.errorText} />
    </div>
  );
}

const ResetConfirmation = ({busy, onDiscard, onKeep}: {busy: boolean; onDiscard: () => void; onKeep: () => void}) => (
  <div className="result-card vok-reset-confirmation" role={edition.resetAlert === 'whole' ? 'alert' : undefined}>
    <p role={edition.resetAlert === 'sentence' ? 'alert' : undefined}>{texts.reset.warning}</p>
    <Button variant="secondary" className="vok-danger" disabled={busy} onClick={onDiscard}>
      {texts.reset.discard}
    </Button>
    <Button variant="secondary" onClick={onKeep}>
      {texts.reset.keep}
    </Button>
  </div>
);
