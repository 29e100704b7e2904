/*
 * Drives the flow through its public methods as a screen would, with the real engine over a map of
 * keys, a map for storage, and mocks for drawing, visibility and phone status. Every visit to one
 * device starts a new flow over the same keys and storage, which is how coming back is played. The
 * tests then look at the state, the keys left and the stored record. Faults and delays come from
 * one-time mock answers, so their order must match the order of the flow's own calls.
 */
import {afterEach, expect, test, vi} from 'vitest';
import texts from '#texts/tools/vok-qr';
import {peerInbox, sealTo, withField} from '../../../../e2e/support/vok-peer.ts';
import {VOK_INBOX_LIFETIME_MS, VokQrEngine} from '../engine/engine.ts';
import {memoryVault} from '../engine/memory-vault.ts';
import {VokFlow} from './flow.ts';
import {START_POSITION, VOK_FLOW_STATE_KEY} from './record.ts';
import {canReceive} from './state.ts';

const SECRET = 'under the blue pot';
const CALM = {isCaptured: false, secureEnclaveAvailable: true};

// Some cases switch to fake timers; without this, the tests after them would run on a clock that
// stands still.
afterEach(() => vi.useRealTimers());

/** `visit` shows a new screen on the same device. */
function makeDevice() {
  const vault = memoryVault();
  const stored = new Map<string, string>();
  const device = {
    engine: new VokQrEngine(vault),
    storage: {
      read: (key: string) => stored.get(key) ?? null,
      // `Map.set` gives the map, so this is true each time: writing does not fail here.
      write: (key: string, value: string) => Boolean(stored.set(key, value)),
      remove: (key: string) => stored.delete(key),
    },
    renderQr: vi.fn(async (payload: string) => `picture of ${payload}`),
    isPhone: true,
    isHidden: vi.fn(() => false),
    getStatus: vi.fn(async () => CALM),
  };
  const visit = async () => {
    // A new visit does not end an earlier one. Until `leave` is called, both flows count their
    // screens as there.
    const [flow, screen] = [new VokFlow(device), new AbortController()];
    await flow.start(screen.signal);
    return {flow, leave: () => screen.abort()};
  };
  // The spread copies references, so a mock or engine method that a test changes later is the one
  // the flow calls too.
  return {...device, keys: vault.records, vault, stored, visit};
}

/**
 * Stops just before `openOnce`, with the key unspent. Starting the flow has used up its own status
 * query by then, so the next one-time answer goes to the first query of `openOnce`.
 */
async function readyToOpen() {
  const device = makeDevice();
  const {flow, leave} = await device.visit();
  flow.choose('receive');
  await flow.createInbox();
  flow.continueToOpen();
  const inboxCode = flow.getState().position.createdInboxPayload;
  flow.importCapsule(sealTo(inboxCode, SECRET));
  return {...device, flow, leave, inboxCode};
}

type Scene = Awaited<ReturnType<typeof readyToOpen>>;

/** Lets something happen while the next status query is under way. */
const duringStatus = ({getStatus}: Scene, happen: () => unknown) =>
  getStatus.mockImplementationOnce(async () => {
    happen();
    return CALM;
  });

test('a message shows for 30 seconds, whatever the wall clock does, and is never stored', async () => {
  vi.useFakeTimers();
  const {flow, keys, stored, visit} = await readyToOpen();
  // The first call sets `busy` before it waits for anything, so the second returns at once.
  await Promise.all([flow.openOnce(), flow.openOnce()]); // a double tap
  expect(flow.getState()).toMatchObject({revealedMessage: SECRET, secondsLeft: 30, errorText: ''});
  expect(keys.size).toBe(0);
  // The capsule's code, which begins with `vok:m`, must leave the record along with its key.
  expect([...stored.values()].join()).not.toMatch(/blue pot|vok:m/);

  // The countdown goes by `performance.now`, which a new date leaves alone. Its last tick before
  // 29,999 ms comes at 29,750: 30 − 29 leaves 1 second. The tick at 30,000 leaves 0 and hides the
  // message.
  vi.setSystemTime(0);
  vi.advanceTimersByTime(29_999);
  expect(flow.getState()).toMatchObject({revealedMessage: SECRET, secondsLeft: 1});
  vi.advanceTimersByTime(1);
  expect(flow.getState()).toMatchObject({revealedMessage: '', protectionNotice: texts.notices.timeIsUp});
  expect((await visit()).flow.getState()).toMatchObject({revealedMessage: '', position: {inboxConsumed: true}});
});

// Each row stops the opening before `engine.openCapsule`: four arrange it ahead of the press,
// three during the first status query, and the last by the clock.
test.each<[string, (scene: Scene) => unknown, object]>([
  [
    'the page is hidden',
    ({isHidden}) => isHidden.mockReturnValue(true),
    {protectionNotice: texts.notices.notInForeground},
  ],
  ['a capture was reported', ({flow}) => flow.guard('captureStarted'), {protectionNotice: texts.notices.captureActive}],
  [
    'the status tells of a capture',
    ({getStatus}) => getStatus.mockResolvedValue({...CALM, isCaptured: true}),
    {protectionNotice: texts.notices.captureActive},
  ],
  [
    'the status fails',
    ({getStatus}) => getStatus.mockRejectedValue(new Error('constructor')),
    {errorText: texts.generalError},
  ],
  [
    'the app leaves the foreground just after the press',
    (scene) => duringStatus(scene, () => scene.flow.guard('background')),
    {protectionNotice: texts.notices.notInForeground},
  ],
  [
    'a screenshot is taken just after the press',
    (scene) => duringStatus(scene, () => scene.flow.guard('screenshot')),
    {protectionNotice: texts.notices.captureActive},
  ],
  ['the screen has gone', (scene) => duringStatus(scene, scene.leave), {}],
  [
    'the inbox has expired, though its capsule claims not',
    ({flow, inboxCode}) => {
      // The capsule is sealed to a changed copy of the code, so its own expiry lies far ahead.
      // `openOnce` goes by the code that this device made.
      flow.importCapsule(sealTo(withField(inboxCode, 6, Date.now() * 2), SECRET));
      // The inbox must exist before the clock is moved. The expiry check is a strict less-than,
      // hence the extra millisecond.
      vi.useFakeTimers({now: Date.now() + VOK_INBOX_LIFETIME_MS + 1});
    },
    {errorText: texts.errors.CAPSULE_EXPIRED},
  ],
])('no key is spent when %s', async (_, arrange, outcome) => {
  const scene = await readyToOpen();
  arrange(scene);
  // Read after the arranging, as the last row imports another capsule. A refusal must leave the
  // position untouched, so that the user can try again.
  const {position} = scene.flow.getState();
  await scene.flow.openOnce();
  expect(scene.flow.getState()).toMatchObject({...outcome, position, revealedMessage: '', busy: false});
  expect(scene.keys.size).toBe(1);
});

// In the second row the capture is over when `openOnce` looks again, but `captureStarted` has
// aborted the opening's signal, and `captureEnded` does not undo that.
test.each<[string, (scene: Scene) => unknown]>([
  ['a screenshot', ({flow}) => flow.guard('screenshot')],
  ['a capture that ended again', ({flow}) => [flow.guard('captureStarted'), flow.guard('captureEnded')]],
  ['a hidden page', ({isHidden}) => isHidden.mockReturnValue(true)],
  ['leaving the screen', ({leave}) => leave()],
])('%s after the key was spent drops the message unseen', async (_, happen) => {
  const scene = await readyToOpen();
  // `openOnce` asks for the status twice, and one-time answers are used in order: a calm one lets
  // the key be spent, then the event happens during the second query.
  scene.getStatus.mockResolvedValueOnce(CALM);
  duringStatus(scene, () => happen(scene));
  const shown: string[] = [];
  // The final state would not betray a message that was shown for a moment, so every notification
  // is recorded.
  scene.flow.subscribe(() => shown.push(scene.flow.getState().revealedMessage));
  await scene.flow.openOnce();
  expect(shown.join('')).toBe('');
  expect(scene.flow.getState()).toMatchObject({
    protectionNotice: texts.notices.changedWhileOpening,
    position: {inboxConsumed: true, receivedCapsulePayload: ''},
  });
});

test('starting over asks while a key is unspent, and keeps the flow when the key would stay behind', async () => {
  const {flow, vault, keys, stored} = await readyToOpen();
  const {position} = flow.getState();
  await flow.requestStartOver();
  // Only one deletion fails. The first `startOver` must therefore change nothing but the error
  // text, and the second gets through.
  vi.spyOn(vault, 'delete').mockRejectedValueOnce(new Error('locked'));
  await flow.startOver();
  expect(flow.getState()).toMatchObject({position, confirmingReset: true, errorText: texts.reset.failed});
  await flow.startOver();
  expect(flow.getState()).toMatchObject({position: START_POSITION, confirmingReset: false, errorText: ''});
  expect([keys.size, stored.size]).toEqual([0, 0]);
});

test('the key of an inbox that could not be drawn goes with the next attempt', async () => {
  const {visit, renderQr, keys} = makeDevice();
  const {flow} = await visit();
  flow.choose('receive');
  // The inbox id is recorded before the drawing starts, so the next `createInbox` finds it and
  // destroys that key first.
  renderQr.mockRejectedValueOnce(new Error('CANVAS_UNAVAILABLE'));
  await flow.createInbox();
  expect(flow.getState()).toMatchObject({errorText: texts.generalError, position: {receiveStep: 'create'}});
  await flow.createInbox();
  expect([...keys.keys()]).toEqual([flow.getState().position.inboxId]);
});

/** The device takes its time: the answer comes when the function that this gives is called. */
function delay(engine: VokQrEngine, method: 'createInbox' | 'openCapsule', answer: Promise<unknown>) {
  // A promise runs its executor at once, so `release` is set before it is returned.
  let release!: () => void;
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Only the answer is late: the caller has already begun the real work. Later calls reach the
  // real method again.
  vi.spyOn(engine, method).mockReturnValueOnce(released.then(() => answer) as Promise<never>);
  return release;
}

test('an inbox that comes after its screen has gone does not replace that of the next visit', async () => {
  const {visit, engine, keys, stored} = makeDevice();
  const {flow: first, leave} = await visit();
  const release = delay(engine, 'createInbox', engine.createInbox());
  first.choose('receive');
  const making = first.createInbox();
  leave();
  const {flow} = await visit();
  await flow.createInbox();
  // Another flow is present by now, so the first one destroys the key of its late inbox and
  // records nothing.
  release();
  await making;
  const {inboxId} = flow.getState().position;
  expect([...keys.keys()]).toEqual([inboxId]);
  expect(JSON.parse(stored.get(VOK_FLOW_STATE_KEY)!)).toMatchObject({inboxId, receiveStep: 'share'});
});

test('who comes back before the end of an opening learns that the key is spent', async () => {
  const {flow: first, engine, leave, visit} = await readyToOpen();
  const {inboxId, receivedCapsulePayload} = first.getState().position;
  const release = delay(engine, 'openCapsule', engine.openCapsule(receivedCapsulePayload, inboxId));
  const opening = first.openOnce();
  // Leaving sooner would end `openOnce` at its check of the screen, before it calls the engine.
  await vi.waitFor(() => expect(engine.openCapsule).toHaveBeenCalled());
  leave();
  const {flow} = await visit();
  expect(flow.getState().position).toMatchObject({inboxConsumed: false, receivedCapsulePayload});
  release();
  await opening;
  const spent = {position: {inboxConsumed: true, receivedCapsulePayload: ''}, revealedMessage: ''};
  // The first flow passes its step on to the present one, as both stand at the same inbox. The
  // message itself is dropped.
  expect(flow.getState()).toMatchObject(spent);
  expect((await visit()).flow.getState()).toMatchObject(spent);
});

test('the typed message outlasts a change of recipient, who stays fixed while it is sealed', async () => {
  const {visit, stored} = makeDevice();
  const {flow} = await visit();
  flow.choose('send');
  // Importing does not look at the expiry; the error comes only when the capsule is to be sealed.
  flow.importInbox(peerInbox(1).code);
  flow.write(SECRET);
  await flow.createCapsule();
  expect(flow.getState().errorText).toBe(texts.errors.INBOX_EXPIRED);

  const peer = peerInbox();
  flow.dropInbox();
  flow.importInbox(peer.code);
  // `createCapsule` is busy from its first line, so `dropInbox` does nothing and the recipient
  // stays.
  await Promise.all([flow.createCapsule(), flow.dropInbox()]);
  const {position, capsuleQrImage} = (await visit()).flow.getState();
  expect(peer.open(position.capsulePayload)).toBe(SECRET);
  expect(capsuleQrImage).toBe(`picture of ${position.capsulePayload}`);
  expect(stored.get(VOK_FLOW_STATE_KEY)).not.toContain(SECRET);
});

/**
 * Has the key order of `writeVokFlowState`, as a later spread replaces a value without moving its
 * key. A test below compares the stored text exactly.
 */
const record = (fields: object) => JSON.stringify({version: 1, ...START_POSITION, mode: 'receive', ...fields});

// The rows go from broken JSON to records that are well-formed but lack what their step needs. An
// id of 7, for one, is read as empty, and `share` needs an id. The flow then falls back to the
// start position, and storing that removes the record.
test.each([
  '{"version":1,"mo',
  'null',
  record({version: '1'}),
  record({sendStep: 'done'}),
  record({capsulePayload: 'vok:i:1:a'}),
  record({receiveStep: 'share', inboxId: 7, createdInboxPayload: 'vok:i:1:a'}),
  record({mode: 'send', sendStep: 'message'}),
  record({mode: 'send', sendStep: 'result', recipientInboxPayload: 'vok:i:1:a'}),
])('a damaged record is removed: %#', async (text) => {
  const {visit, stored} = makeDevice();
  stored.set(VOK_FLOW_STATE_KEY, text);
  expect((await visit()).flow.getState()).toMatchObject({position: START_POSITION, restoring: false});
  expect(stored.size).toBe(0);
});

test("a stored capsule for another inbox is dropped, and the rest comes back even if it can't be drawn", async () => {
  const {visit, stored, renderQr} = makeDevice();
  const open = {receiveStep: 'open', inboxId: 'a', createdInboxPayload: 'vok:i:1:a'};
  stored.set(
    VOK_FLOW_STATE_KEY,
    record({...open, receivedCapsulePayload: 'vok:m:1:b:k:s:n:c:1', inboxConsumed: 'true'}),
  );
  renderQr.mockRejectedValue(new Error('CANVAS_UNAVAILABLE'));
  expect((await visit()).flow.getState()).toMatchObject({errorText: texts.errors.WRONG_INBOX, restoring: false});
  // The capsule is gone, and the text `'true'` has become false, since only a real boolean counts.
  expect(stored.get(VOK_FLOW_STATE_KEY)).toBe(record(open));
});

test('a phone whose key store does not answer receives nothing', async () => {
  const {visit, getStatus} = makeDevice();
  // The flow catches this and marks the key store as failed, so `start` still completes.
  getStatus.mockRejectedValue(new Error('NATIVE_FAILURE'));
  expect(canReceive((await visit()).flow.getState())).toBe(false);
});
