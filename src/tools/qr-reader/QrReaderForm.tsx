import {ExternalLink} from 'lucide-react';
import texts from '#texts/tools/qr-reader';
import {FileCaption} from '../../files/FileCaption.tsx';
import {FilePicker} from '../../files/FilePicker.tsx';
import {formatBytes} from '../../files/file-sizes.ts';
import {Button, buttonClass} from '../../ui/Button.tsx';
import {Field} from '../../ui/fields.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {useRevealed} from '../../ui/use-revealed.ts';
import {type Preview, useQrReading} from './use-qr-reading.ts';
import {webLinkOf} from './web-link.ts';
import './qr-reader.css';

export function QrReaderForm() {
  const {preview, decodedText, error, status, busy, read, copy} = useQrReading();
  const outcome = useRevealed<HTMLDivElement>(!busy && (preview ?? error));
  return (
    <div className="tool-form">
      <FilePicker
        {...texts.picker}
        accept="image/jpeg,image/png,image/webp"
        disabled={busy}
        onFiles={([file]) => read(file!)}
      />
      {preview && <PickedImage {...preview} />}
      <div ref={outcome} className="qr-reader-outcome">
        <ToolErrorNotice message={error} />
        <StatusLine busy={busy} done={!busy}>
          {busy ? texts.reading : status}
        </StatusLine>
        {decodedText && <DecodedText text={decodedText} onCopy={copy} />}
        <LocalProcessingNote note={texts.privacy} />
      </div>
    </div>
  );
}

const PickedImage = ({file, address, width, height}: Preview) => (
  <figure className="qr-reader-preview">
    <div>
      <img src={address} alt={texts.preview} width={width} height={height} decoding="async" />
    </div>
    <figcaption>
      <FileCaption name={file.name} details={formatBytes(file.size)} />
    </figcaption>
  </figure>
);

function DecodedText({text, onCopy}: {text: string; onCopy: () => void}) {
  const link = webLinkOf(text);
  return (
    <>
      <Field id="qr-result" label={texts.resultLabel}>
        <textarea
          id="qr-result"
          className="field-input"
          rows={5}
          readOnly
          autoComplete="off"
          spellCheck={false}
          value={text}
        />
      </Field>
      <div className="qr-reader-actions">
        <Button onClick={onCopy}>{texts.copy}</Button>
        {link && (
          <a className={buttonClass({variant: 'secondary'})} href={link} target="_blank" rel="noopener noreferrer">
            {texts.openLink}
            <ExternalLink size={16} />
          </a>
        )}
      </div>
    </>
  );
}
