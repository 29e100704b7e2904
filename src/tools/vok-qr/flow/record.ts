/**
 * Where the user stands in an exchange, kept for the next visit: hours may pass until the answer comes. The record
 * holds only what travels in public anyway, never a key or a message.
 */
import type {deviceStorage} from '../../../lib/storage.ts';
import {looksLikeVokCapsule, looksLikeVokInbox} from '../engine/codes.ts';

export const VOK_FLOW_STATE_KEY = 'vok-flow-state-v1';

export const RECEIVE_STEPS = ['create', 'share', 'open'] as const;
export const SEND_STEPS = ['inbox', 'message', 'result'] as const;

export type FlowStorage = typeof deviceStorage;

/** A text that there is none of yet is empty. */
export type FlowPosition = {
  mode: 'choose' | 'receive' | 'send';
  receiveStep: (typeof RECEIVE_STEPS)[number];
  sendStep: (typeof SEND_STEPS)[number];
  inboxId: string;
  /** The inbox code that this device made, to receive. */
  createdInboxPayload: string;
  /** Another device's inbox code, to send. */
  recipientInboxPayload: string;
  /** The capsule that came back, until it is opened. */
  receivedCapsulePayload: string;
  /** The capsule that this device sealed. */
  capsulePayload: string;
  inboxConsumed: boolean;
};

type VokFlowState = {version: 1} & FlowPosition;

export const START_POSITION: FlowPosition = {
  mode: 'choose',
  receiveStep: 'create',
  sendStep: 'inbox',
  inboxId: '',
  createdInboxPayload: '',
  recipientInboxPayload: '',
  receivedCapsulePayload: '',
  capsulePayload: '',
  inboxConsumed: false,
};

export function writeVokFlowState(storage: FlowStorage, position: FlowPosition) {
  if (position.mode === 'choose') storage.remove(VOK_FLOW_STATE_KEY);
  else storage.write(VOK_FLOW_STATE_KEY, JSON.stringify({version: 1, ...position} satisfies VokFlowState));
}

/** A record that is damaged in any way counts as none. */
export function readVokFlowState(storage: FlowStorage): FlowPosition | undefined {
  const stored = parseJson(storage.read(VOK_FLOW_STATE_KEY));
  const mode = oneOf(['receive', 'send'] as const, stored?.mode);
  const receiveStep = oneOf(RECEIVE_STEPS, stored?.receiveStep);
  const sendStep = oneOf(SEND_STEPS, stored?.sendStep);
  if (stored?.version !== 1 || !mode || !receiveStep || !sendStep) return;
  const position = {
    mode,
    receiveStep,
    sendStep,
    inboxId: textOf(stored.inboxId),
    createdInboxPayload: textOf(stored.createdInboxPayload),
    recipientInboxPayload: textOf(stored.recipientInboxPayload),
    receivedCapsulePayload: textOf(stored.receivedCapsulePayload),
    capsulePayload: textOf(stored.capsulePayload),
    inboxConsumed: stored.inboxConsumed === true,
  };
  return hasSoundCodes(position) && hasWhatItsStepShows(position) ? position : undefined;
}

const hasSoundCodes = (position: FlowPosition) =>
  [position.createdInboxPayload, position.recipientInboxPayload].filter(Boolean).every(looksLikeVokInbox) &&
  [position.receivedCapsulePayload, position.capsulePayload].filter(Boolean).every(looksLikeVokCapsule);

function hasWhatItsStepShows({mode, receiveStep, sendStep, ...codes}: FlowPosition) {
  if (mode === 'receive') return receiveStep === 'create' || Boolean(codes.inboxId && codes.createdInboxPayload);
  if (sendStep === 'inbox') return true;
  return Boolean(codes.recipientInboxPayload && (sendStep === 'message' || codes.capsulePayload));
}

function parseJson(text: string | null): Partial<Record<keyof VokFlowState, unknown>> | null {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return null;
  }
}

const oneOf = <Value>(values: readonly Value[], stored: unknown) => values.find((value) => value === stored);

const textOf = (stored: unknown) => (typeof stored === 'string' ? stored : '');
