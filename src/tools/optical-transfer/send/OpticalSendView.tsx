/** The sending role: first the choice of a file, then its codes. */

import {useState} from 'react';
import texts from '#texts/tools/optical-transfer';
import {formatBytes} from '../../../files/file-sizes.ts';
import {buildRelay} from '../../../files/optical/edition.ts';
import {MAX_OPTICAL_FILE_BYTES} from '../../../files/optical/envelope.ts';
import {createOpticalFountainSender} from '../../../files/optical/sender.ts';
import {readBytes} from '../../../lib/bytes.ts';
import {fillText} from '../../../lib/fill-text.ts';
import {FileChoice} from './FileChoice.tsx';
import {PlayingScreen, type Transfer} from './PlayingScreen.tsx';

/**
 * Has no catch of its own: a failure to read the file or to build the sender rejects, and takeFile
 * turns either into the same message.
 */
async function prepareTransfer(file: File): Promise<Transfer> {
  const bytes = await readBytes(file);
  const sender = await createOpticalFountainSender({name: file.name, type: file.type, bytes}, buildRelay);
  // Playback counts sequence up in this very object, so it has to stay the same object for as long
  // as the file plays.
  return {fileName: file.name, fileSize: file.size, stream: {sender, sequence: 0}};
}

export function OpticalSendView({onReset}: {onReset: () => void}) {
  const [transfer, setTransfer] = useState<Transfer>();
  const [preparing, setPreparing] = useState(false);
  const [error, setError] = useState('');

  async function takeFile(file: File) {
    // Checked before anything is read, so a file that is too large never gets into memory. A file
    // of exactly the maximum passes.
    if (file.size === 0 || file.size > MAX_OPTICAL_FILE_BYTES) {
      return setError(fillText(texts.errors.size, {limit: formatBytes(MAX_OPTICAL_FILE_BYTES)}));
    }
    setPreparing(true);
    // PlayingScreen plays only while error is empty; a message left from an earlier try would open
    // it already stopped.
    setError('');
    try {
      setTransfer(await prepareTransfer(file));
    } catch {
      setError(texts.errors.unreadable);
    } finally {
      setPreparing(false);
    }
  }

  if (!transfer) return <FileChoice preparing={preparing} error={error} onFile={takeFile} onBack={onReset} />;
  return (
    <PlayingScreen
      transfer={transfer}
      error={error}
      onError={setError}
      onChangeFile={() => setTransfer(undefined)}
      onEnd={onReset}
    />
  );
}
