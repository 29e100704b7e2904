import {useMemo, useState} from 'react';
import words from '#texts/lib';
import allTexts from '#texts/tools/qr-code';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import type {FileOutput} from '../../files/file-output.ts';
import {drawQrCode, qrCodeBlob} from '../../lib/qr/draw.ts';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {FieldGroup, TextAreaField} from '../../ui/fields.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {useAnnouncement} from '../../ui/use-announcement.ts';
import {useCopy} from '../../ui/use-copy.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';

const texts = allTexts.form;

const QR_CODE_SIZES = [256, 512, 1024];
const MAX_PREVIEW_WIDTH = 512;
const PAUSE_MS = 150;

type QrRequest = {text: string; size: number};
type QrImageOutput = FileOutput & QrRequest & {url: string};

export function QrCodeForm() {
  const [text, setText] = useState('');
  const [size, setSize] = useState(256);
  const request = useMemo(() => (text.trim() ? {text, size} : undefined), [text, size]);
  const outcome = usePausedWork(request, draw, PAUSE_MS);
  useAnnouncement(outcome && outcome !== 'failed' ? texts.image : '');
  return (
    <div className="tool-form">
      <TextAreaField
        id="qr-input"
        label={texts.label}
        rows={3}
        placeholder="https://example.com"
        autoCapitalize="none"
        value={text}
        onChange={setText}
      />
      <FieldGroup legend={texts.size}>
        <ChoiceButtons
          choices={QR_CODE_SIZES.map((key) => ({key, label: `${key}px`}))}
          isChosen={({key}) => key === size}
          onPress={({key}) => setSize(key)}
        />
        <p className="field-help">{texts.hint}</p>
      </FieldGroup>
      {outcome === 'failed' ? <ToolErrorNotice message={texts.failure} /> : outcome && <QrImage output={outcome} />}
      <LocalProcessingNote note={words.staysOnDevice} />
    </div>
  );
}

function draw({text, size}: QrRequest): QrImageOutput | 'failed' {
  try {
    const url = drawQrCode(text, {width: size, dark: '#000000'});
    return {blob: qrCodeBlob(url), filename: `qrcode-${size}.png`, url, text, size};
  } catch {
    return 'failed';
  }
}

function QrImage({output}: {output: QrImageOutput}) {
  const clipboard = useCopy();
  const width = Math.min(output.size, MAX_PREVIEW_WIDTH);
  return (
    <div className="qr-image">
      <img src={output.url} alt={texts.image} width={width} height={width} />
      <FileOutputActions output={output} saveLabel={texts.save} shareLabel={texts.share} />
      <CopyButton text={output.text} copyKey="qr-text" clipboard={clipboard} label={texts.copy} small={false} />
    </div>
  );
}
