import texts from '#texts/tools/burn-after-reading';
import {useDeviceValue} from '../../lib/use-device-value.ts';
import {getPublicToolUrl} from '../../shell/public-tools.ts';
import {buttonClass} from '../../ui/Button.tsx';
import {OneTimeSecretComposer} from './OneTimeSecretComposer.tsx';
import {isOneTimeSecretAvailable, pickupAddress} from './one-time-secret.ts';

/** Only a phone's shell can post a note; everywhere else the page leads to the tool's web version. */
export function OneTimeSecretWorkspace() {
  const isAvailable = useDeviceValue(isOneTimeSecretAvailable, false);
  const webVersion = getPublicToolUrl('burn-after-reading')!;
  return (
    <div className="tool-form">
      {isAvailable ? (
        <OneTimeSecretComposer />
      ) : (
        <a className={buttonClass()} href={webVersion}>
          {texts.website.create}
        </a>
      )}
      <div className="vok-panel vok-link-pickup">
        <p className="vok-hint">{texts.website.hint}</p>
        <a className={buttonClass({variant: 'secondary'})} href={pickupAddress(webVersion).href}>
          {texts.website.pickup}
        </a>
      </div>
    </div>
  );
}
