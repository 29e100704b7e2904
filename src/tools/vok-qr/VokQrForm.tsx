/** The screen of Vok QR. It only shows what `flow/` decides; the cryptography is in `engine/`. */
import {useRef, useState} from 'react';
import texts from '#texts/tools/vok-qr';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {isOneTimeSecretAvailable, OneTimeSecretComposer} from '../burn-after-reading/embed.ts';
import {edition} from './edition.ts';
import {type FlowProps, useVokFlow} from './flow/use-vok-flow.ts';
import {ChooseScreen} from './screens/ChooseScreen.tsx';
import {Journey} from './screens/Journey.tsx';
import {SecurityDetails} from './screens/SecurityDetails.tsx';
import {useStepFocus} from './screens/use-step-focus.ts';
import '../../forms/message-screens.css';
import './vok-qr.css';

/** `qrOnly` leaves the one-time link out. */
export function VokQrForm({qrOnly = false}: {qrOnly?: boolean}) {
  // A page that waits in the browser's cache keeps no typed message, and comes back to the flow as it then stands.
  return usePageVisit().isAway ? <Restoring /> : <Visit qrOnly={qrOnly} />;
}

function Visit({qrOnly}: {qrOnly: boolean}) {
  const {flow, state} = useVokFlow();
  return state.restoring ? <Restoring /> : <Workspace flow={flow} state={state} qrOnly={qrOnly} />;
}

const Restoring = () => (
  <section className="tool-form vok-workspace" aria-label={texts.name}>
    <div className="vok-start vok-restoring">
      <StatusLine busy>{texts.restoring}</StatusLine>
    </div>
  </section>
);

function Workspace({flow, state, qrOnly}: FlowProps & {qrOnly: boolean}) {
  const [composerOpen, setComposerOpen] = useState(false);
  const workspace = useStepFocus(state);
  const linkButton = useRef<HTMLButtonElement>(null);

  if (composerOpen) {
    const close = () => {
      setComposerOpen(false);
      requestAnimationFrame(() => linkButton.current?.focus());
    };
    return <OneTimeSecretComposer onClose={close} />;
  }

  const {mode, receivedCapsulePayload, inboxConsumed} = state.position;
  const link =
    !qrOnly && isOneTimeSecretAvailable() ? {ref: linkButton, onClick: () => setComposerOpen(true)} : undefined;
  return (
    <section ref={workspace} className="tool-form vok-workspace" aria-label={texts.name}>
      {edition.tellsImportBy === 'status' && (
        <StatusLine unseen>{receivedCapsulePayload && !inboxConsumed && texts.open.announcement}</StatusLine>
      )}
      {mode === 'choose' ? (
        <ChooseScreen flow={flow} state={state} qrOnly={qrOnly} link={link} />
      ) : (
        <Journey flow={flow} state={state} link={link} />
      )}
      <SecurityDetails />
    </section>
  );
}
