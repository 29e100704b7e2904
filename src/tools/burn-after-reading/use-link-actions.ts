/** Shares or copies a link. None is handed on, or left on the screen, once its time is over. */
import {useEffect, useState} from 'react';
import roomTexts from '#texts/tools/burn-after-reading';
import {shareOneTimeSecret} from '../../files/native/vok-native.ts';
import {writeToClipboard} from '../../lib/clipboard.ts';
import {watchClock} from '../../lib/watch-clock.ts';
import {useOperation} from '../../ui/use-operation.ts';
import {hasExpired, type OneTimeSecretLink, pickupAddress} from './one-time-secret.ts';

const texts = roomTexts.composer;

type Outcome = {kind: 'notice' | 'error'; text: string};
type Wording = {done?: string; failed: string};

export function useLinkActions(link: OneTimeSecretLink, onExpired: () => void) {
  const [outcome, setOutcome] = useState<Outcome>();
  const {isBusy, run} = useOperation();

  useEffect(
    () => watchClock((now) => (now < link.expiresAt ? link.expiresAt - now : void onExpired())),
    [link, onExpired],
  );

  const act = (action: (stillValid: () => boolean) => Promise<void>, {done = '', failed}: Wording) =>
    run(async (signal) => {
      if (hasExpired(link)) return onExpired();
      setOutcome(undefined);
      try {
        await action(() => !signal.aborted && !hasExpired(link));
        setOutcome({kind: 'notice', text: done});
      } catch {
        setOutcome({kind: 'error', text: failed});
      }
      if (!signal.aborted && hasExpired(link)) onExpired();
    });
  const copy = (text: string, done: string) =>
    act((stillValid) => writeToClipboard(text, stillValid), {done, failed: texts.copyFailed});

  return {
    isBusy,
    outcome,
    share: () => act(() => shareOneTimeSecret(link.url), {failed: texts.shareFailed}),
    copyLink: () => copy(link.url, texts.linkCopied),
    copyCode: () => copy(writePickupInstructions(link), texts.codeCopied),
  };
}

const writePickupInstructions = ({url, code}: OneTimeSecretLink) =>
  [texts.pickupInstructions, pickupAddress(url).href, `${texts.code} ${code}`].join('\n');
