import {ArrowRight, ArrowUpRight, Inbox, Link, Send, ShieldCheck} from 'lucide-react';
import texts from '#texts/tools/vok-qr';
import {getVokNativePlatform, isVokNativeAvailable} from '../../../files/native/vok-native.ts';
import {websiteBase} from '../../../lib/website.ts';
import {OptionFace} from '../../../ui/OptionFace.tsx';
import {canReceive, type KeyStore} from '../flow/state.ts';
import type {FlowProps} from '../flow/use-vok-flow.ts';
import type {LinkButton} from './pieces.tsx';

export const ChooseScreen = ({flow, state, qrOnly, link}: FlowProps & {qrOnly: boolean; link?: LinkButton}) => (
  <div className="vok-start">
    <h2 tabIndex={-1}>{qrOnly ? texts.choose.headingQrOnly : texts.choose.heading}</h2>
    <div className="vok-role-options">
      {link && (
        <button type="button" className="option-tile" {...link}>
          <OptionFace Icon={Link} Arrow={ArrowRight} {...texts.choose.link} />
        </button>
      )}
      {!link && !qrOnly && !isVokNativeAvailable() && <WebsiteOption />}
      <button type="button" className="option-tile" onClick={() => flow.choose('send')}>
        <OptionFace Icon={Send} Arrow={ArrowRight} {...texts.choose.send} />
      </button>
    </div>
    <div className="vok-role-options">
      <button
        type="button"
        className="option-tile"
        disabled={!canReceive(state)}
        onClick={() => flow.choose('receive')}
      >
        <OptionFace Icon={Inbox} Arrow={ArrowRight} {...texts.choose.receive} />
      </button>
    </div>
    {state.keyStore.kind === 'native' && <KeyProtection {...state.keyStore} />}
    <KeyStoreNotice {...state.keyStore} />
  </div>
);

const WebsiteOption = () => (
  <a
    className="option-tile"
    href={`${websiteBase()}/tools/burn-after-reading`}
    target="_blank"
    rel="noopener noreferrer"
  >
    <OptionFace Icon={Link} Arrow={ArrowUpRight} {...texts.choose.link} />
  </a>
);

function KeyProtection({secureEnclaveAvailable}: {secureEnclaveAvailable: boolean}) {
  const onIos = secureEnclaveAvailable ? texts.keyStore.secureEnclave : texts.keyStore.keychain;
  return (
    <p className="form-note vok-security-status">
      <ShieldCheck size={16} />
      {getVokNativePlatform() === 'android' ? texts.keyStore.android : onIos}
    </p>
  );
}

/** Tells why nothing can be received. */
export const KeyStoreNotice = ({kind}: KeyStore) =>
  (kind === 'starting' || kind === 'failed') && (
    <p className="vok-protection-notice" role="status">
      {texts.keyStore[kind]}
    </p>
  );
