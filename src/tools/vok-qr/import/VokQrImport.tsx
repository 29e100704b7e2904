/** Takes a code from a saved picture or from the camera. It checks only the code's kind; its owner does the rest. */

import {Image, ScanLine} from 'lucide-react';
import {useRef, useState} from 'react';
import texts from '#texts/tools/vok-qr';
import {takeChosenFiles} from '../../../files/chosen-files.ts';
import {OptionFace} from '../../../ui/OptionFace.tsx';
import {RevealedAlert} from '../../../ui/RevealedAlert.tsx';
import {useKeptFocus} from '../../../ui/use-kept-focus.ts';
import {useLatestRun} from '../../../ui/use-latest-run.ts';
import {looksLikeVokCapsule, looksLikeVokInbox} from '../engine/codes.ts';
import {vokErrorMessage} from '../errors.ts';
import {LiveQrScanner} from './LiveQrScanner.tsx';
import {readQrFromImageFile} from './read-image-file.ts';

type Props = {
  target: 'inbox' | 'capsule';
  label: string;
  /** Refuses a text by throwing its error code. */
  onRead: (text: string) => void;
};

export function VokQrImport({target, label, onRead}: Props) {
  const {isScanning, isReading, errorText, setScanner, accept, readPhoto} = useImport(target, onRead);
  const panel = useKeptFocus(isReading);
  const fileInput = useRef<HTMLInputElement>(null);
  const scanButton = useRef<HTMLButtonElement>(null);
  const closeScanner = (reason?: string) => {
    setScanner(false, reason);
    scanButton.current!.focus();
  };
  const takeFile = (input: HTMLInputElement) => {
    const [file] = takeChosenFiles(input);
    if (file) void readPhoto(file);
  };

  return (
    <div ref={panel} className="vok-import">
      <p className="field-label">{label}</p>
      <div className="vok-role-options vok-import-actions">
        <button type="button" className="option-tile" disabled={isReading} onClick={() => fileInput.current!.click()}>
          <OptionFace
            Icon={Image}
            title={isReading ? texts.import.reading : texts.import.photo}
            hint={texts.import.photoHint}
          />
        </button>
        <button
          ref={scanButton}
          type="button"
          className="option-tile"
          disabled={isReading}
          aria-expanded={isScanning}
          onClick={() => setScanner(true, '')}
        >
          <OptionFace Icon={ScanLine} title={texts.import.scan} hint={texts.import.scanHint} />
        </button>
      </div>
      <input
        ref={fileInput}
        className="vok-file-input"
        type="file"
        accept="image/*"
        hidden
        onChange={(event) => takeFile(event.target)}
      />
      {isScanning && <LiveQrScanner onRead={accept} onClose={() => closeScanner()} onError={closeScanner} />}
      <RevealedAlert className="error-notice vok-import-error" text={errorText} />
    </div>
  );
}

function useImport(target: Props['target'], onRead: Props['onRead']) {
  const [isScanning, setIsScanning] = useState(false);
  const [isReading, setIsReading] = useState(false);
  const [errorText, setErrorText] = useState('');
  const startRun = useLatestRun();

  function setScanner(isOpen: boolean, error = errorText) {
    setIsScanning(isOpen);
    setErrorText(error);
  }

  function accept(scanned: string) {
    const text = scanned.trim();
    try {
      if (target === 'inbox' && !looksLikeVokInbox(text)) throw new Error('INVALID_INBOX');
      if (target === 'capsule' && !looksLikeVokCapsule(text)) throw new Error('INVALID_CAPSULE');
      onRead(text);
    } catch (failure) {
      setErrorText(vokErrorMessage(failure));
      return false;
    }
    startRun(); // drops a photo that is still being read: it would swap the recipient unnoticed
    setScanner(false, '');
    return true;
  }

  async function readPhoto(file: File) {
    const signal = startRun();
    setIsReading(true);
    setErrorText('');
    try {
      accept(await readQrFromImageFile(file, signal));
    } catch (failure) {
      if (!signal.aborted) setErrorText(vokErrorMessage(failure));
    }
    setIsReading(false);
  }

  return {isScanning, isReading, errorText, setScanner, accept, readPhoto};
}
