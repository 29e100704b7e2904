/** Watches a page's encodings and object addresses, and lets a test hold up or spoil decoding and encoding. */
import type {Page} from '@playwright/test';

type Encoding = {width: number; quality?: number; bytes: number; start: number; end: number};

type Step = 'decoding' | 'encoding';

type Spy = {
  encodings: Encoding[];
  canvases: Set<HTMLCanvasElement>;
  addresses: Set<string>;
  /** The next such step waits for `resume`. */
  holds?: Step;
  resume?: () => Promise<unknown>;
  /** What the encoder writes whatever it is asked for; "nothing" makes it give no bytes. */
  writes?: string;
};

/** Call it before the page is opened. */
export async function spyOnCanvases(page: Page) {
  await page.addInitScript(installSpy);
  const inPage = async <Result, Value>(action: (spy: Spy, value: Value) => Result, value?: Value) => {
    const spy = await page.evaluateHandle(() => Reflect.get(window, 'canvasSpy') as Spy);
    return spy.evaluate(action as (spy: Spy, value: unknown) => Result, value);
  };
  return {
    encodings: () => inPage((spy) => spy.encodings),
    /** The canvases that still hold memory and the addresses that were not revoked. */
    leftovers: () =>
      inPage(({canvases, addresses}) => ({
        canvases: [...canvases].filter(({width, height}) => width * height > 1).length,
        addresses: addresses.size,
      })),
    encodeAs: (type: string) => inPage((spy, writes) => void Object.assign(spy, {writes}), type),
    /** Runs `action` and stops the step that it leads to. The function that this gives lets that step come to its end. */
    async hold(step: Step, action: () => Promise<unknown>) {
      await inPage((spy, holds) => void Object.assign(spy, {holds, resume: undefined}), step);
      await action();
      await page.waitForFunction(() => Reflect.get(window, 'canvasSpy').resume);
      return () =>
        inPage(async (spy) => {
          await spy.resume!();
          await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
        });
    },
  };
}

function installSpy() {
  const spy: Spy = {encodings: [], canvases: new Set(), addresses: new Set()};
  Object.assign(window, {canvasSpy: spy});
  const pass = (step: Step, go: () => Promise<unknown>) => {
    if (spy.holds === step) Object.assign(spy, {holds: undefined, resume: go});
    else void go();
  };

  const {createObjectURL, revokeObjectURL} = URL;
  URL.createObjectURL = (blob) => {
    const address = createObjectURL(blob);
    spy.addresses.add(address);
    return address;
  };
  URL.revokeObjectURL = (address) => {
    spy.addresses.delete(address);
    revokeObjectURL(address);
  };

  const {toBlob} = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.toBlob = function (done, type, quality) {
    const {width} = this;
    const start = performance.now();
    spy.canvases.add(this);
    const answer = (blob: Blob | null) => {
      spy.encodings.push({width, quality, bytes: blob?.size ?? 0, start, end: performance.now()});
      pass('encoding', async () => done(spy.writes === 'nothing' ? null : blob));
    };
    toBlob.call(this, answer, spy.writes ?? type, quality);
  };

  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    set(this: HTMLImageElement, address: string) {
      pass('decoding', () => {
        this.setAttribute('src', address);
        return new Promise((ended) => {
          for (const event of ['load', 'error']) this.addEventListener(event, ended);
        });
      });
    },
  });
}
