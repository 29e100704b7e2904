/** Saves, shares or sends a result, one action at a time, and tells what came of it. */
import {useEffect, useState} from 'react';
import texts from '#texts/files';
import libraryTexts from '#texts/lib';
import {errorCode} from '../lib/error-code.ts';
import {library} from '../lib/library.ts';
import {useOperation} from '../ui/use-operation.ts';
import {proposedFileName} from './file-names.ts';
import type {FileOutput} from './file-output.ts';
import {isVokNativeAvailable} from './native/vok-native.ts';
import type {ResultTransferDialog} from './optical/ResultTransferDialog.tsx';
import {canShareOutputFile, saveOutputFile, shareOutputFile} from './save-and-share.ts';

export type OutputAction = 'save' | 'share' | 'transfer';

/** Tells its own failures and then completes with nothing. What it builds must also become the tool's `output`. */
export type PrepareOutput = () => Promise<FileOutput | undefined>;

type Status = {blob: Blob; text: string; error: boolean};
type Transfer = FileOutput & {Dialog: typeof ResultTransferDialog};

/** A browser opens its share sheet only shortly after a tap. */
const mayOpenShareSheet = () => isVokNativeAvailable() || (navigator.userActivation?.isActive ?? true);

const loadTransfer = library(() => import('./optical/ResultTransferDialog.tsx'));

/**
 * The QR encoder is no part of a page's own script, and the press that needs it often comes where there is no network:
 * it is fetched as soon as the button is offered. If that fails, the press tries again and tells.
 */
export function useTransferAtHand(isOffered: boolean) {
  useEffect(() => {
    if (isOffered) loadTransfer().catch(() => {});
  }, [isOffered]);
}

export function useOutputActions(output: FileOutput | undefined, name: string | undefined, prepare?: PrepareOutput) {
  const {isBusy, run: runOne} = useOperation();
  const [action, setAction] = useState<OutputAction>();
  const [status, setStatus] = useState<Status>();
  const [transfer, setTransfer] = useState<Transfer>();

  const actions: Record<OutputAction, (file: FileOutput) => Promise<unknown>> = {
    save: ({blob, filename}) => saveOutputFile(blob, filename),
    share: async ({blob, filename}) => {
      if (!canShareOutputFile(blob, filename)) setStatus({blob, text: texts.panel.unsupported, error: true});
      else if (output || mayOpenShareSheet()) await shareOutputFile(blob, filename);
      else setStatus({blob, text: texts.panel.shareReady, error: false});
    },
    transfer: async (file) => {
      const {ResultTransferDialog: Dialog} = await loadTransfer();
      setTransfer({...file, Dialog});
    },
  };

  const run = (action: OutputAction) =>
    runOne(async (signal) => {
      setAction(action);
      setStatus(undefined);
      let result = output;
      try {
        result ??= await prepare?.();
        if (!result || signal.aborted) return;
        await actions[action]({blob: result.blob, filename: name ?? proposedFileName(result.filename)});
      } catch (failure) {
        const ownText = action === 'save' ? texts.panel.saveFailed : texts.panel.shareFailed;
        const text = errorCode(failure) === 'LIBRARY_FAILED' ? libraryTexts.library.failed : ownText;
        if (result) setStatus({blob: result.blob, text, error: true});
      }
    });

  // What belongs to one result goes with it.
  return {
    run,
    busy: isBusy ? action : undefined,
    status: status?.blob === output?.blob ? status : undefined,
    transfer: transfer?.blob === output?.blob && transfer?.filename === name ? transfer : undefined,
    closeTransfer: () => setTransfer(undefined),
  };
}
