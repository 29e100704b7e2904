/** All that the Vok screen shows. Only `position` outlives it. */
import {type FlowPosition, RECEIVE_STEPS, SEND_STEPS, START_POSITION} from './record.ts';

export const REVEAL_SECONDS = 30;

/** Who holds the inbox keys. A phone has to answer before anything can be received. */
export type KeyStore = {kind: 'vault' | 'starting' | 'failed'} | {kind: 'native'; secureEnclaveAvailable: boolean};

/** What "Start over" wipes. A text that there is none of is empty. */
export const CLEAN_SLATE = {
  /** The addresses of PNG pictures. */
  inboxQrImage: '',
  capsuleQrImage: '',
  /** What the sender is typing. */
  messageText: '',
  /** The opened message. There is no other copy of it. */
  revealedMessage: '',
  secondsLeft: REVEAL_SECONDS,
  errorText: '',
  /** Why a message was not opened, or is no longer shown. */
  protectionNotice: '',
  confirmingReset: false,
};

export type VokState = typeof CLEAN_SLATE & {
  position: FlowPosition;
  keyStore: KeyStore;
  restoring: boolean;
  /** An inbox is being created or destroyed, or a capsule sealed or opened: one of them at a time. */
  busy: boolean;
};

export const startState = (isPhone: boolean): VokState => ({
  ...CLEAN_SLATE,
  position: START_POSITION,
  keyStore: {kind: isPhone ? 'starting' : 'vault'},
  restoring: true,
  busy: false,
});

export const canReceive = ({keyStore}: VokState) => keyStore.kind === 'vault' || keyStore.kind === 'native';

/** From 1 to 3 within a journey, and 0 before one is chosen. */
export function stepNumber({mode, receiveStep, sendStep}: FlowPosition) {
  if (mode === 'choose') return 0;
  return 1 + (mode === 'receive' ? RECEIVE_STEPS.indexOf(receiveStep) : SEND_STEPS.indexOf(sendStep));
}
