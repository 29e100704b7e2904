/** The panel in which every tool that makes a file ends: preview, rename, save, share, send to a computer. */

import {useMemo, useRef} from 'react';
import texts from '#texts/files';
import transferTexts from '#texts/files/optical';
import {useDeviceValue} from '../lib/use-device-value.ts';
import {Button} from '../ui/Button.tsx';
import {onFirstTap} from '../ui/double-tap.ts';
import {ToolErrorNotice} from '../ui/notices.tsx';
import {StatusLine} from '../ui/StatusLine.tsx';
import {useKeptFocus} from '../ui/use-kept-focus.ts';
import {FileOutputPreview, type PreviewPages} from './FileOutputPreview.tsx';
import type {FileOutput} from './file-output.ts';
import {OutputNameField, useOutputName} from './OutputNameField.tsx';
import {canShareOutputFile} from './save-and-share.ts';
import {type OutputAction, type PrepareOutput, useOutputActions, useTransferAtHand} from './use-output-actions.ts';
import './file-output.css';

type Props = {
  /** Each new result is a new blob: a typed name, a message and an open dialog last as long as theirs. */
  output?: FileOutput;
  saveLabel: string;
  shareLabel: string;
  disabled?: boolean;
  /** Builds the result when a button is pressed while there is no `output`. */
  prepare?: PrepareOutput;
  /** With `mimeType`, what `prepare` will build; they decide which buttons are offered until then. */
  filename?: string;
  mimeType?: string;
  rename?: boolean;
  previewPages?: PreviewPages;
};

const PDF = 'application/pdf';

export function FileOutputActions(props: Props) {
  const {output, saveLabel, shareLabel, disabled = false, prepare, rename = false, previewPages = []} = props;
  const {name, draft} = useOutputName(output, rename);
  const {run, busy, status, transfer, closeTransfer} = useOutputActions(output, name, prepare);
  const canShare = useCanShare(props);
  const isWaiting = disabled || busy !== undefined;
  const panel = useKeptFocus(isWaiting);
  const sendButton = useRef<HTMLButtonElement>(null);

  const type = output?.blob.type ?? props.mimeType ?? '';
  const canTransfer = type.startsWith('image/') || type === PDF;
  useTransferAtHand(canTransfer);
  const isBlocked = isWaiting || (output ? name === undefined : !prepare);
  const button = (action: OutputAction, label: string, busyLabel: string) => ({
    variant: action === 'save' ? ('primary' as const) : ('secondary' as const),
    disabled: isBlocked,
    onClick: onFirstTap(() => run(action)), // a download is over before a double tap is
    children: busy === action ? busyLabel : label,
  });

  return (
    <div ref={panel} className="output-panel">
      {output && previewPages.length > 0 && <FileOutputPreview isPdf={type === PDF} pages={previewPages} />}
      {draft && <OutputNameField draft={draft} disabled={isWaiting} />}
      {status && (status.error ? <ToolErrorNotice message={status.text} /> : <StatusLine>{status.text}</StatusLine>)}
      <div className="output-actions">
        <Button {...button('save', saveLabel, texts.panel.saving)} />
        {canShare && <Button {...button('share', shareLabel, texts.panel.sharing)} />}
      </div>
      {canTransfer && (
        <Button
          ref={sendButton}
          aria-haspopup="dialog"
          {...button('transfer', transferTexts.send, transferTexts.preparing)}
        />
      )}
      {transfer && (
        <transfer.Dialog
          blob={transfer.blob}
          filename={transfer.filename}
          returnFocus={sendButton}
          onClose={closeTransfer}
        />
      )}
    </div>
  );
}

/** Until there is a result, one byte of its kind stands in for it. */
function useCanShare({output, filename, mimeType}: Props) {
  const probe = useMemo(() => (mimeType ? new Blob([new Uint8Array(1)], {type: mimeType}) : undefined), [mimeType]);
  return useDeviceValue(() => canShareOutputFile(output?.blob ?? probe, output?.filename ?? filename), false);
}
