/**
 * A stand-in for the phone's shell, so that the app's phone paths really run: `const phone = await attachPhone(page,
 * 'android')` before the page is opened. It lives in the test, not in the page, and so outlasts page loads. Like the
 * real one it refuses what breaks the contract: an unknown session, an oversized piece, a file of the wrong size.
 */
import {randomUUID} from 'node:crypto';
import type {HttpOptions} from '@capacitor/core';
import type {Page} from '@playwright/test';
import {PhoneKeys} from './phone-keys.ts';

export type PhonePlatform = 'ios' | 'android';
export type SharedImage = {name: string; type: string; bytes: Buffer; uri?: string};
export type PhoneFile = {filename: string; mimeType?: string; destination?: 'save'; bytes: Buffer};

type Plugin = 'VokNative' | 'SharedImages' | 'CapacitorHttp';
type Method = keyof Phone['native'];
type Session = {filename: string; size: number; mimeType?: string; pieces: Buffer[]};

const MAX_PIECE_SIZE = 512 * 1024;
const PLUGINS: Plugin[] = ['VokNative', 'SharedImages', 'CapacitorHttp'];

export async function attachPhone(
  page: Page,
  platform: PhonePlatform,
  {plugins = PLUGINS, sharedImages = []}: {plugins?: Plugin[]; sharedImages?: SharedImage[]} = {},
) {
  const phone = new Phone(page, sharedImages);
  await page.exposeFunction('callPhone', (method: Method, options: object) => phone.call(method, options));
  await page.route(/\/_capacitor_(content|file)_\//, (route) => {
    const body = phone.serve(new URL(route.request().url()).pathname);
    return route.fulfill(body ? {body} : {status: 404});
  });
  await page.addInitScript(installBridge, {platform, plugins, methods: Object.keys(phone.native)});
  return phone;
}

export class Phone {
  /** Every call of the app, in order. A piece's Base64 is left out. */
  readonly calls: {method: Method; options: object}[] = [];
  /** What was saved or shared. */
  readonly files: PhoneFile[] = [];
  /** The paths of the native files that the app asked for. */
  readonly fetched: string[] = [];
  /** What went out through the shell's HTTP client. */
  readonly posts: HttpOptions[] = [];
  /** What the web service answers to a post. */
  serviceAnswer: {status: number; data: unknown} = {status: 201, data: {ok: true, expiresIn: 300}};
  readonly sessions = new Map<string, Session>();
  /** Set it, and the user closes every save or share sheet. */
  dismissesSheets = false;
  /** The picture that any HEIF image decodes to; without one, decoding fails. */
  decodedHeif?: Buffer;
  status = {isCaptured: false, secureEnclaveAvailable: true};
  recognition = {words: [] as object[], codes: [] as object[]};
  isProtected = false;

  private readonly keys = new PhoneKeys();
  private readonly interruptions = new Map<Method, {callsBefore: number; run: () => Promise<void>}>();

  constructor(
    private readonly page: Page,
    private readonly sharedImages: SharedImage[],
  ) {}

  /** The arguments of each call of one method. */
  callsOf = (method: Method) => this.calls.filter((call) => call.method === method).map(({options}) => options);

  /** Makes one call fail: the next one, or the `nth` from now. */
  fail(method: Method, {nth = 1, message = 'NATIVE_FAILURE'} = {}) {
    this.interrupt(method, nth, () => Promise.reject(new Error(message)));
  }

  /** Keeps one call waiting, as an open share sheet does, until the function that this gives is called. */
  hold(method: Method, {nth = 1} = {}) {
    let release!: () => void;
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.interrupt(method, nth, () => released);
    return release;
  }

  emit(event: 'appBackgrounded' | 'screenshotTaken' | 'screenCaptureChanged', data = {}) {
    return this.page.evaluate(({event, data}) => dispatchEvent(new CustomEvent(`phone:${event}`, {detail: data})), {
      event,
      data,
    });
  }

  /** What the native side does. A test may replace a method. */
  readonly native = {
    beginFileShare: (file: Omit<Session, 'pieces'>) => {
      const sessionId = randomUUID();
      this.sessions.set(sessionId, {...file, pieces: []});
      return {sessionId};
    },
    appendFileShareChunk: ({sessionId, data}: {sessionId: string; data: string}) => {
      const piece = Buffer.from(data, 'base64');
      if (piece.length > MAX_PIECE_SIZE || piece.toString('base64') !== data) throw new Error('INVALID_PIECE');
      this.session(sessionId).pieces.push(piece);
    },
    finishFileShare: ({sessionId, destination}: {sessionId: string; destination?: 'save'}) => {
      const file = {...this.received(sessionId), destination};
      this.sessions.delete(sessionId);
      if (!this.dismissesSheets) this.files.push(file);
      return {completed: !this.dismissesSheets};
    },
    cancelFileShare: ({sessionId}: {sessionId: string}) => void this.sessions.delete(sessionId),
    decodeHeifImage: ({sessionId}: {sessionId: string}) => {
      this.received(sessionId);
      if (!this.decodedHeif) throw new Error('HEIF_DECODE_FAILED');
      return {uri: `file:///cache/${sessionId}`};
    },
    getStatus: () => this.status,
    shareLink: () => {},
    setProtectionEnabled: ({enabled}: {enabled: boolean}) => {
      this.isProtected = enabled;
    },
    createInboxKey: this.keys.create,
    openCapsule: this.keys.open,
    deleteInboxKey: this.keys.delete,
    detectPrivacy: () => this.recognition,
    addListener: () => {},
    removeListener: () => {},
    post: (request: HttpOptions) => {
      this.posts.push(request);
      return this.serviceAnswer;
    },
    listImages: () => ({
      items: this.sharedImages.map(({name, type, uri}, index) => ({
        name,
        type,
        uri: uri ?? `content://share/${index}`,
      })),
    }),
  };

  async call(method: Method, options: object) {
    const {data: _, ...recorded} = {data: '', ...options};
    this.calls.push({method, options: recorded});
    const interruption = this.interruptions.get(method);
    if (interruption && interruption.callsBefore-- === 0) await interruption.run();
    return this.native[method](options as never);
  }

  serve(path: string) {
    this.fetched.push(path);
    const name = path.slice(path.lastIndexOf('/') + 1);
    if (path.startsWith('/_capacitor_content_/')) return this.sharedImages[Number(name)]?.bytes;
    return this.sessions.has(name) ? this.decodedHeif : undefined;
  }

  private interrupt(method: Method, nth: number, run: () => Promise<void>) {
    this.interruptions.set(method, {callsBefore: nth - 1, run});
  }

  private session(id: string) {
    const session = this.sessions.get(id);
    if (!session) throw new Error('UNKNOWN_SESSION');
    return session;
  }

  private received(id: string) {
    const {filename, mimeType, size, pieces} = this.session(id);
    const bytes = Buffer.concat(pieces);
    if (bytes.length !== size) throw new Error('WRONG_SIZE');
    return {filename, mimeType, bytes};
  }
}

/** Runs in the page before its own scripts, and leaves there what the real shell leaves. */
function installBridge({platform, plugins, methods}: {platform: PhonePlatform; plugins: Plugin[]; methods: string[]}) {
  const {callPhone} = window as unknown as {callPhone: (method: string, options: object) => Promise<unknown>};
  const listeners: AbortController[] = [];
  const bridge = {postMessage() {}};
  const owners: Record<string, Plugin> = {listImages: 'SharedImages', post: 'CapacitorHttp'};
  const Capacitor = {
    PluginHeaders: plugins.map((plugin) => ({
      name: plugin,
      methods: methods
        .filter((name) => (owners[name] ?? 'VokNative') === plugin)
        .map((name) => ({name, rtype: name === 'addListener' ? 'callback' : 'promise'})),
    })),
    convertFileSrc: (uri: string) => uri.replace(/^(content|file):\/\/\/?/, `${location.origin}/_capacitor_$1_/`),
    nativePromise(_plugin: string, method: string, options: {callbackId?: string} = {}) {
      if (method === 'removeListener') listeners[Number(options.callbackId)]?.abort();
      return callPhone(method, options);
    },
    async nativeCallback(_plugin: string, method: string, options: {eventName: string}, tell: (data: object) => void) {
      await callPhone(method, options);
      const listener = new AbortController();
      addEventListener(`phone:${options.eventName}`, (event) => tell((event as CustomEvent).detail), {
        signal: listener.signal,
      });
      return String(listeners.push(listener) - 1);
    },
  };
  Object.assign(
    window,
    {Capacitor},
    platform === 'ios' ? {webkit: {messageHandlers: {bridge}}} : {androidBridge: bridge},
  );
}
