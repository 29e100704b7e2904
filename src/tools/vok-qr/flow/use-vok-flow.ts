/** Joins the flow to the real device for as long as a screen shows it. */
import {useEffect, useState, useSyncExternalStore} from 'react';
import {flushSync} from 'react-dom';
import {getVokNativeStatus, isVokNativeAvailable, NativeReceiverKeyProvider} from '../../../files/native/vok-native.ts';
import {drawQrCode} from '../../../lib/qr/draw.ts';
import {deviceStorage} from '../../../lib/storage.ts';
import {VokQrEngine} from '../engine/engine.ts';
import {VokKeyVault} from '../engine/key-vault.ts';
import {VokFlow} from './flow.ts';
import {watchScreen} from './guards.ts';
import type {VokState} from './state.ts';

/** What each screen is given: the state to show, and the flow to tell what the user does. */
export type FlowProps = {flow: VokFlow; state: VokState};

const renderVokQr = async (payload: string) => drawQrCode(payload, {width: 720, dark: '#050506'});

function createFlow() {
  const isPhone = isVokNativeAvailable();
  return new VokFlow({
    engine: new VokQrEngine(new VokKeyVault(), undefined, isPhone ? new NativeReceiverKeyProvider() : undefined),
    storage: deviceStorage,
    renderQr: renderVokQr,
    isPhone,
    isHidden: () => document.hidden,
    getStatus: getVokNativeStatus,
  });
}

export function useVokFlow(): FlowProps {
  const [flow] = useState(createFlow);
  useEffect(() => {
    const screen = new AbortController();
    void flow.start(screen.signal);
    // The message is off the page before the event returns: a phone pictures the app as it leaves the foreground.
    watchScreen((event) => flushSync(() => flow.guard(event)), screen.signal);
    return () => screen.abort();
  }, [flow]);
  return {flow, state: useSyncExternalStore(flow.subscribe, flow.getState, flow.getState)};
}
