/**
 * The two journeys of Vok QR, without a page: each public method is something that the user or the device does.
 *
 *     receive:  create ─createInbox→ share ─continueToOpen→ open ─importCapsule, openOnce→ shown ─30 s, guard→ finished
 *     send:     inbox ─importInbox→ message ─createCapsule→ result
 *
 * What must hold: a key is spent in `openOnce` alone, and only before a screen that is seen and not captured. The
 * message then lives in `revealedMessage` alone, and once that is emptied nothing can bring it back.
 */
import texts from '#texts/tools/vok-qr';
import type {VokNativeStatus} from '../../../files/native/vok-native.ts';
import {parseVokCapsule, parseVokInbox} from '../engine/codes.ts';
import type {VokQrEngine} from '../engine/engine.ts';
import {vokErrorMessage} from '../errors.ts';
import {type FlowPosition, type FlowStorage, readVokFlowState, START_POSITION, writeVokFlowState} from './record.ts';
import {CLEAN_SLATE, REVEAL_SECONDS, startState, type VokState} from './state.ts';

/** The world outside the flow. */
export type VokDevice = {
  engine: VokQrEngine;
  storage: FlowStorage;
  renderQr: (payload: string) => Promise<string>;
  isPhone: boolean;
  isHidden: () => boolean;
  /** Gives nothing in a browser. */
  getStatus: () => Promise<VokNativeStatus | undefined>;
};

export type GuardEvent = 'background' | 'screenshot' | 'captureStarted' | 'captureEnded';

const TICK_MS = 250;

/** The flow whose screen is there. */
let present: VokFlow | undefined;

export class VokFlow {
  private state: VokState;
  private readonly listeners = new Set<() => void>();
  /** Fires when the screen goes. */
  private screen = AbortSignal.abort();
  /** Fires when a guard does, and so spoils the opening that is under way. */
  private opening = new AbortController();
  private isCaptured = false;
  private countdown?: ReturnType<typeof setInterval>;

  constructor(private readonly device: VokDevice) {
    this.state = startState(device.isPhone);
  }

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** The screen has appeared, and stays until the signal fires. */
  async start(screen: AbortSignal) {
    this.screen = screen;
    present = this;
    screen.addEventListener('abort', () => {
      if (present === this) present = undefined;
      this.guard('background');
    });
    await Promise.all([this.restore(screen), this.askPhone(screen)]);
  }

  choose(mode: 'receive' | 'send') {
    this.move({mode}, {errorText: '', protectionNotice: ''});
  }

  // Receiving

  createInbox() {
    return this.operate(async () => {
      const {engine, renderQr} = this.device;
      const {inboxId: leftover} = this.state.position; // of an attempt that failed halfway
      if (leftover) await engine.destroyInbox(leftover);
      this.move({inboxId: '', createdInboxPayload: ''});
      const {id, payload} = await engine.createInbox();
      // A later visit makes an inbox of its own, and would never delete this one's key.
      if (this.screen.aborted && (present || this.latestPosition()?.inboxId !== '')) return engine.destroyInbox(id);
      this.move({inboxId: id, createdInboxPayload: payload});
      this.move({receiveStep: 'share'}, {inboxQrImage: await renderQr(payload)});
    });
  }

  continueToOpen() {
    this.move({receiveStep: 'open'}, {errorText: ''});
  }

  /** Throws when the text is no capsule for this inbox. */
  importCapsule(text: string) {
    parseVokCapsule(text, this.state.position.inboxId);
    this.move({receivedCapsulePayload: text}, {errorText: ''});
  }

  dropCapsule() {
    if (!this.state.busy) this.move({receivedCapsulePayload: ''}, {errorText: ''});
  }

  openOnce() {
    return this.operate(async () => {
      const {engine, getStatus, isHidden} = this.device;
      const {inboxId, createdInboxPayload, receivedCapsulePayload} = this.state.position;
      this.opening = new AbortController();

      if ((await getStatus())?.isCaptured) this.isCaptured = true;
      if (this.screen.aborted) return;
      // A guard that has fired by now would drop the message, so the key is kept for another try.
      const {aborted: hasGuardFired, reason} = this.opening.signal;
      if (isHidden() || reason === 'background') return this.show({protectionNotice: texts.notices.notInForeground});
      if (this.isCaptured || hasGuardFired) return this.show({protectionNotice: texts.notices.captureActive});
      // The capsule's own expiry is the sender's word, and could be any.
      if (parseVokInbox(createdInboxPayload).expiresAt < engine.now()) throw new Error('CAPSULE_EXPIRED');

      const message = await engine.openCapsule(receivedCapsulePayload, inboxId);
      this.move({receivedCapsulePayload: '', inboxConsumed: true}, {confirmingReset: false});

      const status = await getStatus();
      const isSpoiled = this.opening.signal.aborted || isHidden() || status?.isCaptured || this.isCaptured;
      if (isSpoiled) this.show({protectionNotice: texts.notices.changedWhileOpening});
      else this.reveal(message);
    });
  }

  guard(event: GuardEvent) {
    if (event === 'captureStarted' || event === 'captureEnded') this.isCaptured = event === 'captureStarted';
    if (event === 'captureEnded') return;
    this.opening.abort(event);
    this.hideForGood(texts.notices[event]);
  }

  private reveal(revealedMessage: string) {
    const start = performance.now(); // unlike the wall clock, it can't be set back
    this.show({revealedMessage, secondsLeft: REVEAL_SECONDS});
    this.countdown = setInterval(() => {
      const secondsLeft = REVEAL_SECONDS - Math.floor((performance.now() - start) / 1000);
      if (secondsLeft > 0) this.show({secondsLeft});
      else this.hideForGood(texts.notices.timeIsUp);
    }, TICK_MS);
  }

  private hideForGood(protectionNotice: string) {
    clearInterval(this.countdown);
    if (this.state.revealedMessage) this.show({revealedMessage: '', protectionNotice});
  }

  // Sending

  importInbox(text: string) {
    this.move({recipientInboxPayload: text, sendStep: 'message'}, {errorText: ''});
  }

  dropInbox() {
    if (this.state.busy) return;
    this.move({recipientInboxPayload: '', capsulePayload: '', sendStep: 'inbox'}, {capsuleQrImage: '', errorText: ''});
  }

  write(messageText: string) {
    this.show({messageText, errorText: ''});
  }

  createCapsule() {
    return this.operate(async () => {
      const {engine, renderQr} = this.device;
      const {position, messageText} = this.state;
      const capsulePayload = await engine.createCapsule(position.recipientInboxPayload, messageText);
      const capsuleQrImage = await renderQr(capsulePayload);
      if (!this.screen.aborted) this.move({capsulePayload, sendStep: 'result'}, {capsuleQrImage});
    });
  }

  // Starting over

  /** Asks first while somebody may be writing to this inbox. */
  async requestStartOver() {
    const {inboxId, inboxConsumed} = this.state.position;
    if (inboxId && !inboxConsumed) this.show({confirmingReset: true});
    else await this.startOver();
  }

  keepFlow() {
    this.show({confirmingReset: false});
  }

  /** When the key can't be destroyed all stays as it is, so that none is left behind unknown to the user. */
  async startOver(mode: 'choose' | 'receive' = 'choose') {
    if (this.state.busy) return;
    this.show({busy: true, errorText: ''});
    try {
      const {inboxId} = this.state.position;
      if (inboxId) await this.device.engine.destroyInbox(inboxId);
      clearInterval(this.countdown);
      this.move({...START_POSITION, mode}, {...CLEAN_SLATE, busy: false});
    } catch {
      this.show({errorText: texts.reset.failed, busy: false});
    }
  }

  // Coming alive

  private async restore(screen: AbortSignal) {
    const position = readVokFlowState(this.device.storage) ?? {...START_POSITION};
    let errorText = '';
    try {
      if (position.receivedCapsulePayload) parseVokCapsule(position.receivedCapsulePayload, position.inboxId);
    } catch (error) {
      position.receivedCapsulePayload = '';
      errorText = vokErrorMessage(error);
    }
    this.show({position}); // before the drawing, during which an earlier visit may tell of a spent key
    const draw = async (payload: string) => payload && this.device.renderQr(payload).catch(() => '');
    const [inboxQrImage, capsuleQrImage] = await Promise.all([
      draw(position.createdInboxPayload),
      draw(position.capsulePayload),
    ]);
    if (!screen.aborted) this.move({}, {inboxQrImage, capsuleQrImage, errorText, restoring: false});
  }

  private async askPhone(screen: AbortSignal) {
    if (!this.device.isPhone) return;
    const status = await this.device.getStatus().catch(() => undefined);
    if (screen.aborted) return;
    if (!status) return this.show({keyStore: {kind: 'failed'}});
    this.isCaptured = status.isCaptured;
    this.show({keyStore: {kind: 'native', secureEnclaveAvailable: status.secureEnclaveAvailable}});
  }

  private async operate(work: () => Promise<void>) {
    if (this.state.busy) return;
    this.show({busy: true, errorText: '', protectionNotice: ''});
    await work().catch((error) => this.show({errorText: vokErrorMessage(error)}));
    this.show({busy: false});
  }

  private move(step: Partial<FlowPosition>, change: Partial<VokState> = {}) {
    const position = {...this.state.position, ...step};
    if (this.screen.aborted) this.tellLaterVisit(step);
    else writeVokFlowState(this.device.storage, position);
    this.show({...change, position});
  }

  /** It must know of a key that was made or spent after this screen had gone, unless it has moved on to another inbox. */
  private tellLaterVisit(step: Partial<FlowPosition>) {
    const latest = this.latestPosition();
    if (latest?.inboxId !== this.state.position.inboxId) return;
    if (present) present.move(step);
    else writeVokFlowState(this.device.storage, {...latest, ...step});
  }

  private latestPosition = () => present?.state.position ?? readVokFlowState(this.device.storage);

  private show(change: Partial<VokState>) {
    this.state = {...this.state, ...change};
    for (const listener of this.listeners) listener();
  }
}
